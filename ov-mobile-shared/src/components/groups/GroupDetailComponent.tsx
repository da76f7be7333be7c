/*
 * Builds the page of one group from `groupDetails`, or a page with only a status while there is
 * none. The members are split in two: the organizer gets a card, the others are merely counted.
 * `joinedGroup` decides between the chat and the join button, and the count shows only to those
 * who have not joined a public group. Sections without content are left out, heading included.
 */
import { useState } from 'react';
import type { GroupDetails, GroupMember, Id } from '../../api/records';
import { valueExists } from '../../services/lists';
import { IconButton } from '../buttons/IconButton';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { PageTitle } from '../headers/PageTitle';
import { SectionHeading } from '../headers/SectionHeading';
import { RenderTextChipComponent } from '../marks/RenderTextChipComponent';
import { Cover } from '../page/Cover';
import { Page } from '../page/Page';
import { CommonMemberCard } from '../people/CommonMemberCard';
import type { ActionRowProps } from '../rows/IconTile';
import { Points } from '../rows/Points';
import { OptionsSheet } from '../sheet/OptionsSheet';
import { Text } from '../text/Text';
import { GroupFacts, GroupSize } from './GroupFacts';
import { groupPicture } from './groupPicture';

interface GroupDetailComponentProps {
  /** Nothing until it is loaded; `status` tells how that stands. */
  groupDetails?: GroupDetails;
  /**
   * Read only while `groupDetails` is missing; after that `isLoading` alone tells of waiting.
   */
  status?: 'loading' | 'failed';
  onRetry?: () => void;
  /** Whose app this is: their own card leads nowhere. */
  memberId?: Id;
  /** The member is joining or leaving. */
  isLoading?: boolean;
  /** What else can be done, in a sheet. */
  buttonOptions: readonly ActionRowProps[];
  navigateBack: () => void;
  joinGroup?: () => void;
  goToGroupChat?: () => void;
  /**
   * Without it the organizer's card cannot be pressed.
   */
  navigateToConnectionProfile?: (member: GroupMember) => void;
}

/** The page of a group: what it is about, when it meets, by which rules, and who runs it. */
export function GroupDetailComponent(props: GroupDetailComponentProps) {
  const { groupDetails: group, isLoading, buttonOptions, navigateBack } = props;
  // Being a constant, it stays known as defined inside the arrow function that calls it later.
  const { navigateToConnectionProfile: openProfile } = props;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Has to come after `useState`, as hooks must run in the same order on each render. A missing
  // status counts as loading.
  if (!group) return <Page status={props.status ?? 'loading'} onRetry={props.onRetry} onBack={navigateBack} />;

  // The `!!` before the lengths below matters: an empty list would otherwise leave a bare 0 among
  // the children, which React Native does not accept outside a `Text`.
  const { name, tags, groupDescription, whoCanBenefits, groupRuleSettings, joinedGroup } = group;
  const members = group.members ?? [];
  // Undefined when no member has that id. The organizer's section is then dropped, and `others`
  // holds everybody.
  const organizer = members.find(({ userId }) => userId === group.groupOrganizer);
  // Comparing the objects themselves is enough, since `organizer` comes out of this same array.
  const others = members.filter((member) => member !== organizer);
  // A profile would say who a member is that has another name here.
  const isNamed = !group.groupAnonymous || organizer?.userType !== 'PATIENT';
  // Both must hold. In an anonymous group a patient who organizes it has no link, while a
  // practitioner has one for everybody but themselves.
  const hasProfile = isNamed && organizer?.userId !== props.memberId;
  return (
    <>
      <Page
        isLoading={isLoading}
        opening={
          <Cover
            picture={groupPicture(group.profilePicture)}
            onBack={navigateBack}
            right={<IconButton onPicture name="more-horizontal" label="More" onPress={() => setIsSheetOpen(true)} />}
          />
        }
        footer={
          joinedGroup ? (
            <PrimaryButton text="Go to chat" look="main" iconName="user" onPress={props.goToGroupChat} />
          ) : (
            <PrimaryButton text="Join group" look="main" iconName="users" onPress={props.joinGroup} />
          )
        }
      >
        <PageTitle tight title={name} />
        <GroupFacts meetings={group.meetings} isAnonymous={group.groupAnonymous} />
        {!!tags?.length && <RenderTextChipComponent renderList={tags} />}
        {valueExists(groupDescription) && (
          <>
            <SectionHeading title="About this group" />
            <Text>{groupDescription}</Text>
          </>
        )}
        {!!whoCanBenefits?.length && (
          <>
            <SectionHeading title="Who can benefit" />
            <Points sign="arrow-right" points={whoCanBenefits} />
          </>
        )}
        {!!groupRuleSettings?.rules.length && (
          <>
            <SectionHeading title="Rules of this group" />
            <Points sign="check-square" points={groupRuleSettings.rules.map(({ description }) => description)} />
          </>
        )}
        {organizer && (
          <>
            <SectionHeading title="Group organizer" />
            <CommonMemberCard
              member={organizer}
              onPress={openProfile && hasProfile ? () => openProfile(organizer) : undefined}
            />
          </>
        )}
        {group.groupTypePublic && !joinedGroup && <GroupSize count={others.length} />}
      </Page>
      <OptionsSheet isOpen={isSheetOpen} onClosed={() => setIsSheetOpen(false)} options={buttonOptions} />
    </>
  );
}

/*
 * Shows the groups of the plan in two rows: those with attended sessions and those joined. Group
 * and plan come from the store and are matched by channel url, which also serves as the card key
 * and as the parameter for the detail screen. The rows are filtered independently, so a group can
 * stand in both.
 */
import { useNavigation } from '@react-navigation/native';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { PictureCard } from 'ov-mobile-shared/src/components/cards/PictureCard';
import type { Navigation } from '../../../../services/routing';
import { Screens } from '../../../../services/Screens';
import { connectConnections } from '../../../../store/connections/connector';
import { AnswerSign } from '../../parts/AnswerSign';
import { mediaPicture } from '../../parts/pictures';
import { plannedIds } from './planned';
import { Row } from './Row';
import { SessionSummaryCard } from './SessionSummaryCard';

/**
 * Selects just the groups and the context, the two inputs for everything below.
 */
const useGroups = connectConnections(({ connections, kelvo }) => ({
  allGroups: connections.allGroups,
  context: kelvo.kelvoContext,
}));

/** The groups of the member's plan. */
export function GroupsDrawer() {
  const navigation = useNavigation<Navigation>();
  const { allGroups, context } = useGroups();
  const ids = plannedIds(context, 'GROUP');
  // A group without a channel url is left out first, since it could neither be matched nor opened.
  const groups = allGroups.filter(({ channelUrl }) => channelUrl && ids.includes(channelUrl));
  // Zero and a missing count both mean not attended. The row counts groups, not sessions: one
  // group attended three times is one card.
  const attended = groups.filter(({ attendanceCount }) => !!attendanceCount);
  const joined = groups.filter(({ joinedGroup }) => joinedGroup === true);
  // Shared by both rows, so a group opens the same screen from either card.
  const open = (channelUrl: Id) => navigation.navigate(Screens.GROUP_DETAIL_SCREEN, { channelUrl });
  // The attended row stays when empty and shows its text. The joined row has no such text, so it
  // is left out entirely.
  return (
    <>
      <Row title="Sessions attended" count={`${attended.length} group`} none="No group sessions completed this week.">
        {attended.map(({ channelUrl, name }) => (
          <SessionSummaryCard key={channelUrl} mainTitle={name} onPress={() => open(channelUrl)} />
        ))}
      </Row>
      {joined.length > 0 && (
        <Row title="Groups joined" count={`${joined.length} group`}>
          {joined.map(({ channelUrl, name, groupImage, isGroupAnonymous }) => (
            <PictureCard
              key={channelUrl}
              picture={mediaPicture(groupImage) ?? 'no-groups'}
              title={name}
              text={isGroupAnonymous ? 'Anonymous' : 'Public'}
              end={<AnswerSign answer label="Joined" />}
              onPress={() => open(channelUrl)}
            />
          ))}
        </Row>
      )}
    </>
  );
}

/*
 * Builds the member's hub: a face, name and points at the top, then groups of entries that each
 * lead to another screen. It keeps no state and loads nothing itself. Without a profile it shows
 * either the loading page or an error with a retry button, and with one it turns the counts into
 * short texts through the helpers of `reportTexts`. A failure to load the activities only adds a
 * view at the end, and the entries stay usable.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PatientProfile } from '../../api/records';
import { fullSize } from '../../services/avatars';
import { Avatar } from '../avatar/Avatar';
import { GroupTitle } from '../headers/GroupTitle';
import { Bubble } from '../marks/Bubble';
import { EmptyState } from '../marks/EmptyState';
import { Page } from '../page/Page';
import { Subject } from '../page/Subject';
import { Picture } from '../pictures/Picture';
import { Entries, Entry } from '../rows/Entry';
import { ProgressReportEmptyView } from './ProgressReportEmptyView';
import { activitiesText, careTeamText, contributionText, pointsText, type ReportCounts } from './reportTexts';

/**
 * Gives one signature, without arguments or result, to all of these names at once.
 */
type Callbacks = Record<
  | 'navigateToSettings'
  | 'navigateToSupportScreen'
  | 'navigateToContribution'
  | 'navigateToWallet'
  | 'navigateToCareTeam'
  | 'navigateToAppointments'
  | 'navigateToGroups'
  | 'navigateToChatbots'
  | 'navigateToEducation'
  | 'retry',
  () => void
>;

/**
 * The counts lie flat among the props, so `props` as a whole can go to `contributionText`. An
 * undefined `walletBalance` leaves the wallet's text empty, while 0 reads "$0 account balance".
 */
interface ProgressReportComponentProps extends Callbacks, ReportCounts {
  /**
   * Counts only while there is no profile: loading again with a profile in hand leaves the page as
   * it is.
   */
  isLoading: boolean;
  /**
   * Null leads to the loading or the error page. In a partial profile any field may be absent,
   * hence the fallbacks for the name and the picture.
   */
  profileData: Partial<PatientProfile> | null;
  /** The member's activities could not be loaded. */
  activityError: boolean;
  /**
   * The type admits just an empty `data`, so the caller has to get the rows from elsewhere.
   */
  seeAll: (params: { section: 'RECENT_ACTIVITY'; title: string; data: [] }) => void;
}

/** The member's own page: who they are, and the way to all that they have. */
export function ProgressReportComponent({ profileData, ...props }: ProgressReportComponentProps) {
  // The hook has to run before the early return below, as React needs the same hooks in the same
  // order on every render.
  const { top } = useSafeAreaInsets();
  if (!profileData)
    return (
      <Page isLoading={props.isLoading}>
        {!props.isLoading && (
          <EmptyState
            picture="something-wrong"
            title="Failed to load Progress Report."
            buttonText="Retry"
            onPress={props.retry}
          />
        )}
      </Page>
    );

  const { fullName, profilePicture, profileImage, colorCode } = profileData;
  // `profileImage` is used only when `profilePicture` is null or undefined.
  const picture = fullSize(profilePicture ?? profileImage);
  // Both offsets follow the safe area: an inset of 47 starts the content 71 down and the awning at
  // -56. The distance between the two stays 127, whatever the inset.
  return (
    <Page
      opening={
        <View style={{ paddingTop: top + 24 }}>
          <Picture name="sign-up-bg" size={[AWNING, AWNING / 1.5]} style={[styles.awning, { top: top - 103 }]} />
          <Subject
            face={<Avatar user={{ name: fullName, profilePicture: picture, colorCode }} size={112} />}
            title={fullName ?? ''}
            text={pointsText(props.pointsEarned)}
          />
        </View>
      }
    >
      <GroupTitle text="Settings" />
      <Entries>
        <Way
          bubble={{ name: 'settings', tone: 'plain' }}
          title="Settings"
          text="Edit settings"
          onPress={props.navigateToSettings}
        />
        <Way
          bubble={{ name: 'life-buoy', tone: 'bad' }}
          title="Support"
          text="Contact us to get support"
          onPress={props.navigateToSupportScreen}
        />
      </Entries>
      <GroupTitle text="Community & payments" />
      <Entries>
        <Way
          bubble={{ name: 'dollar-sign', tone: 'good' }}
          title="Contributions"
          text={contributionText(props)}
          onPress={props.navigateToContribution}
        />
        <Way
          bubble={{ name: 'credit-card' }}
          title="Wallet"
          text={props.walletBalance === undefined ? '' : `$${props.walletBalance} account balance`}
          onPress={props.navigateToWallet}
        />
      </Entries>
      <GroupTitle text="Care plan" />
      <Entries>
        <Way
          bubble={{ name: 'heart', tone: 'pink' }}
          title="Care team"
          text={careTeamText(props.careTeamMembers)}
          onPress={props.careTeamMembers ? props.navigateToCareTeam : undefined}
        />
        <Way
          bubble={{ name: 'calendar' }}
          title="Appointments"
          text={`${props.totalBookedAppointments} Current, ${props.totalPastAppointments} Past`}
          onPress={props.navigateToAppointments}
        />
        <Way
          bubble={{ name: 'users', tone: 'good' }}
          title="Groups"
          text={`${props.groupsJoined} groups joined`}
          onPress={props.navigateToGroups}
        />
        <Way
          bubble={{ name: 'message-circle', tone: 'waiting' }}
          title="Chatbots"
          text={`${props.completedChatBots} completed`}
          onPress={props.navigateToChatbots}
        />
        <Way
          bubble={{ name: 'book-open', tone: 'bad' }}
          title="Education"
          text={`${props.totalEducationRead} completed`}
          onPress={props.navigateToEducation}
        />
        <Way
          bubble={{ name: 'activity', tone: 'waiting' }}
          title="Activity"
          text={activitiesText(props.totalActivitiesCount)}
          onPress={() => props.seeAll({ section: 'RECENT_ACTIVITY', title: 'Recent Activities', data: [] })}
        />
      </Entries>
      {props.activityError && <ProgressReportEmptyView />}
    </Page>
  );
}

interface WayProps {
  bubble: ComponentProps<typeof Bubble>;
  title: string;
  text: string;
  /**
   * Left out, the entry gets no chevron and no press. The care team does this when its count is 0
   * or undefined.
   */
  onPress?: () => void;
}

/** To one of the things that the member has, with how it stands. */
const Way = ({ bubble, title, text, onPress }: WayProps) => (
  <Entry start={<Bubble {...bubble} />} title={title} small={text} chevron={!!onPress} onPress={onPress} />
);

/** It hangs down to just below the face, so that no word lies across its edge. */
const AWNING = 390;

/**
 * `absolute` takes the awning out of the layout, so it lies behind the subject, which comes after
 * it, without pushing it down.
 */
const styles = StyleSheet.create({ awning: { position: 'absolute', alignSelf: 'center' } });

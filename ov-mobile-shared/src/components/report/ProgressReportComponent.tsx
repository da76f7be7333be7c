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

interface ProgressReportComponentProps extends Callbacks, ReportCounts {
  isLoading: boolean;
  profileData: Partial<PatientProfile> | null;
  /** The member's activities could not be loaded. */
  activityError: boolean;
  seeAll: (params: { section: 'RECENT_ACTIVITY'; title: string; data: [] }) => void;
}

/** The member's own page: who they are, and the way to all that they have. */
export function ProgressReportComponent({ profileData, ...props }: ProgressReportComponentProps) {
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
  const picture = fullSize(profilePicture ?? profileImage);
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
        <Entry
          start={<Bubble tone="plain" name="settings" />}
          title="Settings"
          small="Edit settings"
          chevron
          onPress={props.navigateToSettings}
        />
        <Entry
          start={<Bubble tone="bad" name="life-buoy" />}
          title="Support"
          small="Contact us to get support"
          chevron
          onPress={props.navigateToSupportScreen}
        />
      </Entries>
      <GroupTitle text="Community & payments" />
      <Entries>
        <Entry
          start={<Bubble tone="good" name="dollar-sign" />}
          title="Contributions"
          small={contributionText(props)}
          chevron
          onPress={props.navigateToContribution}
        />
        <Entry
          start={<Bubble name="credit-card" />}
          title="Wallet"
          small={`$${props.walletBalance ?? ''} account balance`}
          chevron
          onPress={props.navigateToWallet}
        />
      </Entries>
      <GroupTitle text="Care plan" />
      <Entries>
        <Entry
          start={<Bubble tone="pink" name="heart" />}
          title="Care team"
          small={careTeamText(props.careTeamMembers)}
          chevron={props.careTeamMembers > 0}
          onPress={props.careTeamMembers > 0 ? props.navigateToCareTeam : undefined}
        />
        <Entry
          start={<Bubble name="calendar" />}
          title="Appointments"
          small={`${props.totalBookedAppointments} Current, ${props.totalPastAppointments} Past`}
          chevron
          onPress={props.navigateToAppointments}
        />
        <Entry
          start={<Bubble tone="good" name="users" />}
          title="Groups"
          small={`${props.groupsJoined} groups joined`}
          chevron
          onPress={props.navigateToGroups}
        />
        <Entry
          start={<Bubble tone="waiting" name="message-circle" />}
          title="Chatbots"
          small={`${props.completedChatBots} completed`}
          chevron
          onPress={props.navigateToChatbots}
        />
        <Entry
          start={<Bubble tone="bad" name="book-open" />}
          title="Education"
          small={`${props.totalEducationRead} completed`}
          chevron
          onPress={props.navigateToEducation}
        />
        <Entry
          start={<Bubble tone="waiting" name="activity" />}
          title="Activity"
          small={activitiesText(props.totalActivitiesCount)}
          chevron
          onPress={() => props.seeAll({ section: 'RECENT_ACTIVITY', title: 'Recent Activities', data: [] })}
        />
      </Entries>
      {props.activityError && <ProgressReportEmptyView />}
    </Page>
  );
}

/** It hangs down to just below the face, so that no word lies across its edge. */
const AWNING = 390;

const styles = StyleSheet.create({ awning: { position: 'absolute', alignSelf: 'center' } });

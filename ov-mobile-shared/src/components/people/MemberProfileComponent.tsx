import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Key } from '../../api/records';
import { fullSize } from '../../services/avatars';
import { openLink } from '../../services/openLink';
import { formatTime } from '../../services/times';
import { Avatar } from '../avatar/Avatar';
import { IconButton } from '../buttons/IconButton';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { EmptyState } from '../marks/EmptyState';
import { Page } from '../page/Page';
import { Subject } from '../page/Subject';
import { ProgressReportEmptyView } from '../report/ProgressReportEmptyView';
import { OptionsSheet } from '../sheet/OptionsSheet';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';
import { DisconnectQuestion } from './DisconnectQuestion';
import { MemberReport, type MemberReportProps } from './MemberReport';

interface ProfileData {
  fullName?: string;
  name?: string;
  profilePicture?: Key | null;
  profileImage?: Key | null;
  colorCode?: string;
  lastModified?: string;
  phone?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  dob?: string;
  matchMakerName?: string;
}

type Callbacks = Partial<
  Record<
    | 'backClicked'
    | 'navigateToSettings'
    | 'retry'
    | 'connect'
    | 'disconnectProfile'
    | 'bookAppointment'
    | 'goToChat'
    | 'loadConnectionScreen'
    | 'requestAppointmentByMatchmaker',
    () => void
  >
>;

interface MemberProfileProps extends Callbacks, MemberReportProps {
  isLoading: boolean;
  isConnected?: boolean;
  isRequested?: boolean;
  /** Whoever looks may see the report. */
  hasAccess?: boolean;
  isMatchmakerView?: boolean;
  activityError?: boolean;
  profileData?: ProfileData | null;
}

/** A member with their progress report: to the member, or to a provider who looks after them. */
export function MemberProfileComponent(props: MemberProfileProps) {
  const { isProviderApp, isLoading, isConnected, isRequested, hasAccess, profileData } = props;
  const [opened, setOpened] = useState<'options' | 'question'>();
  const close = () => setOpened(undefined);
  const name = (isProviderApp ? profileData?.name : profileData?.fullName) ?? '';
  const canAct = isProviderApp && isConnected;
  if (isLoading) return <Page status="loading" />;
  return (
    <>
      <Page
        title="Progress Report"
        onBack={isProviderApp ? props.backClicked : undefined}
        left={!isProviderApp && <IconButton name="settings" label="Settings" onPress={props.navigateToSettings} />}
        right={canAct && <IconButton name="more-horizontal" label="More" onPress={() => setOpened('options')} />}
      >
        {profileData ? (
          <>
            <Person {...profileData} shownName={name} isProviderApp={isProviderApp} isConnected={isConnected} />
            {hasAccess && <MemberReport {...props} />}
            {isProviderApp && !hasAccess && (
              <EmptyState picture="no-reports" title="You don't have access to view progress report of the member." />
            )}
            {!isProviderApp && props.activityError && <ProgressReportEmptyView />}
            {isProviderApp && !isConnected && (
              <View style={styles.connect}>
                <PrimaryButton
                  text={isRequested ? 'CONNECTION REQUESTED' : 'RECONNECT'}
                  disabled={isRequested}
                  onPress={props.connect}
                />
              </View>
            )}
          </>
        ) : (
          <EmptyState
            picture="something-wrong"
            title="Failed to load Progress Report."
            buttonText={props.retry && 'Retry'}
            onPress={props.retry}
          />
        )}
      </Page>
      <OptionsSheet
        isOpen={opened === 'options'}
        onClosed={close}
        options={[
          { title: 'Schedule an appointment', iconName: 'calendar', tone: 'blue', onPress: props.bookAppointment },
          { title: 'Go to chat', iconName: 'message-circle', tone: 'blue', onPress: props.goToChat },
          {
            title: 'Disconnect',
            iconName: 'disconnect',
            type: 'AntDesign',
            tone: 'bad',
            onPress: () => setOpened('question'),
          },
          props.isMatchmakerView && {
            title: 'Request Appointment',
            iconName: 'calendar',
            tone: 'blue',
            onPress: props.requestAppointmentByMatchmaker,
          },
          props.isMatchmakerView && {
            title: 'Request Connection',
            iconName: 'link',
            tone: 'blue',
            onPress: props.loadConnectionScreen,
          },
        ]}
      />
      <DisconnectQuestion
        isOpen={opened === 'question'}
        onClosed={close}
        name={name}
        disconnect={() => props.disconnectProfile?.()}
      />
    </>
  );
}

type PersonProps = ProfileData & { shownName: string; isProviderApp: boolean; isConnected?: boolean };

function Person({ shownName, isProviderApp, isConnected, ...data }: PersonProps) {
  const { fullName, profilePicture, profileImage, colorCode, lastModified, phone, email } = data;
  const status = isProviderApp ? (isConnected ? 'Connected' : 'Disconnected') : 'Member';
  const details = [
    ['First Name: ', data.firstName],
    ['Last Name: ', data.lastName],
    ['Date of Birth: ', data.dob],
    ['Matchmaker: ', data.matchMakerName],
  ] as const;
  return (
    <Subject
      face={
        <Avatar
          user={{ name: fullName ?? shownName, profilePicture: fullSize(profilePicture ?? profileImage), colorCode }}
          size={120}
        />
      }
      title={shownName}
      text={`${status}${lastModified ? ` Since: ${formatTime(lastModified, 'MMMM D, Y')}` : ''}`}
    >
      {isProviderApp && (
        <>
          {!!phone && (
            <Text size="note">
              Phone# : <LinkText onPress={() => openLink(`tel:${phone}`)}>{phone}</LinkText>
            </Text>
          )}
          {!!email && (
            <Text size="note">
              Email : <LinkText onPress={() => openLink(`mailto:${email}`)}>{email}</LinkText>
            </Text>
          )}
          {details.map(
            ([label, value]) =>
              value && (
                <Text key={label} size="note">
                  {label}
                  {value}
                </Text>
              ),
          )}
        </>
      )}
    </Subject>
  );
}

const styles = StyleSheet.create({ connect: { marginTop: 24 } });

import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FeedbackSummary, Id, ProviderProfile } from '../../api/records';
import { fullSize } from '../../services/avatars';
import { Avatar } from '../avatar/Avatar';
import { IconButton } from '../buttons/IconButton';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { Page } from '../page/Page';
import { Subject } from '../page/Subject';
import { Entry } from '../rows/Entry';
import type { ActionRowProps } from '../rows/IconTile';
import { Text } from '../text/Text';
import { ActionsPanel } from './ActionsPanel';
import { ProviderHistory } from './ProviderHistory';
import { ProviderReviews } from './ProviderReviews';
import { QRCodeComponent } from './QRCodeComponent';

interface ProviderProfileProps {
  provider: ProviderProfile;
  feedbackSummary: Partial<FeedbackSummary>;
  type: string;
  isConnected: boolean;
  isRequested: boolean;
  isSelf?: boolean;
  /** The member lets the provider see everything. */
  providerAccess: boolean;
  isLoading: boolean;
  /** It stands in an app for providers; there a matchmaker has more to do. */
  providerApp?: boolean;
  isMatchmakerView?: boolean;
  branchLinksService: {
    profileQRCodeLink: (providerId: Id) => Promise<string>;
    recommendProviderProfileLink: (channel: string, providerId: Id) => Promise<unknown>;
  };
  goBack: () => void;
  startConversation: () => void;
  connectWithProvider: () => void;
  disconnectProvider: () => void;
  navigateToAccessSelection?: () => void;
  reviewDetailClicked?: () => void;
  loadConnectionScreen?: () => void;
  requestAppointmentByMatchmaker?: () => void;
}

/** A provider or a matchmaker, with all that their owner knows of them. */
export function ProviderProfileComponent(props: ProviderProfileProps) {
  const { provider, type, isConnected, isRequested, isSelf, providerAccess, providerApp, branchLinksService } = props;
  const { providerId, fullName, designation, profileImage, colorCode, bio, providerProfile } = provider;
  const isProvider = type === 'PRACTITIONER';
  const [isOpen, setIsOpen] = useState(false);
  const [qrCode, setQrCode] = useState<string>();
  useEffect(() => {
    let isCurrent = true;
    branchLinksService.profileQRCodeLink(providerId).then(
      (link) => isCurrent && setQrCode(link),
      () => {}, // the place stays empty
    );
    return () => {
      isCurrent = false;
    };
  }, [branchLinksService, providerId]);

  if (props.isLoading) return <Page isLoading />;
  const [footer, press] = isConnected
    ? ['GO TO CHAT', props.startConversation]
    : isRequested
      ? ['CONNECTION REQUESTED']
      : [`CONNECT WITH ${isProvider ? 'PROVIDER' : 'MATCHMAKER'}`, props.connectWithProvider];
  return (
    <>
      <Page
        onBack={props.goBack}
        right={isConnected && <IconButton name="more-horizontal" label="More" onPress={() => setIsOpen(true)} />}
        footer={!isSelf && <PrimaryButton testId="connection" text={footer} disabled={!press} onPress={press} />}
        style={styles.page}
      >
        <Subject
          face={<Avatar user={{ name: fullName, profilePicture: fullSize(profileImage), colorCode }} size={120} />}
          title={fullName}
          text={designation || 'Therapist'}
        />
        {isConnected && (
          <Card onPress={props.navigateToAccessSelection}>
            <Entry
              title={providerAccess ? 'Full Access' : 'No Access'}
              text={
                providerAccess
                  ? 'Provider can see all your information to help you to reach your personal goals.'
                  : 'Provider will only have access to your general information.'
              }
              chevron={!!props.navigateToAccessSelection}
            />
          </Card>
        )}
        {providerApp && isProvider && (
          <ProviderReviews {...props.feedbackSummary} onSeeAll={props.reviewDetailClicked} />
        )}
        <Card>
          <Text role="heading" aria-level={2} face="manropeBold" size="entryTitle">
            {isProvider ? 'ABOUT PROVIDER' : 'ABOUT MATCHMAKER'}
          </Text>
          <Text size="note">{bio}</Text>
        </Card>
        <ProviderHistory details={providerProfile} />
        <Card>
          <View style={styles.qr}>
            <QRCodeComponent value={qrCode} />
            <Text color="mediumContrast">Scan Me</Text>
          </View>
        </Card>
        {isConnected && <PrimaryButton look="bad" text="Disconnect" onPress={props.disconnectProvider} />}
      </Page>
      <ActionsPanel isOpen={isOpen} onClosed={() => setIsOpen(false)} actions={actionsOf(props)} />
    </>
  );
}

function actionsOf(props: ProviderProfileProps): (ActionRowProps | false)[] {
  const { providerApp, isMatchmakerView, provider, branchLinksService } = props;
  return [
    !!providerApp &&
      !!isMatchmakerView && {
        title: 'Request Connection',
        iconName: 'link',
        tone: 'blue',
        onPress: props.loadConnectionScreen,
      },
    !!providerApp &&
      !!isMatchmakerView && {
        title: 'Request Appointment',
        iconName: 'calendar',
        tone: 'blue',
        onPress: props.requestAppointmentByMatchmaker,
      },
    !!providerApp && {
      title: 'Recommend This Provider',
      iconName: 'upload',
      tone: 'pink',
      onPress: () =>
        void branchLinksService
          .recommendProviderProfileLink('facebook', provider.providerId)
          .catch((error) => console.warn('Unable to share', error)),
    },
    {
      title: 'Disconnect',
      iconName: 'disconnect',
      type: 'AntDesign',
      tone: 'bad',
      onPress: props.disconnectProvider,
    },
  ];
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  qr: { alignItems: 'center', gap: 12 },
});

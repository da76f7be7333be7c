/*
 * Lets the member choose between full and no access for a provider or matchmaker, and connects
 * first if need be. The choice stays local until the footer button is pressed. Then a connected
 * member's choice is sent straight away, while for others connect gets choose as its callback and
 * the choice follows the request. Afterwards the profile of that person opens, on the screen that
 * fits their type.
 */
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { CheckMark } from 'ov-mobile-shared/src/components/choices/CheckMark';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Subject } from 'ov-mobile-shared/src/components/page/Subject';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { fullSize } from 'ov-mobile-shared/src/services/avatars';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ProviderRef, usePerson } from '../../../flows/person';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';

export interface ProviderAccessParams {
  providerInfo: ProviderRef;
  patientInfo?: object | null;
}

/**
 * Narrows the store to the list of user ids that already have access, which sets the first choice
 * on the screen.
 */
const useAccess = connectConnections(({ profile }) => ({ allowed: profile.providerAccess.allowedProviders }));

/** Before the member connects: how much the other side may see. */
export function ProviderAccessScreen({ route, navigation }: ScreenProps<ProviderAccessParams>) {
  const { providerInfo: provider, patientInfo } = route.params;
  const { userId, type, name = '', profilePicture, colorCode, designation } = provider;
  const { allowed } = useAccess();
  // Read from the store on the first render only, so a later change of the allowed list doesn't
  // overturn what the member has picked. Without a user id the choice starts at no access.
  const [hasAccess, setHasAccess] = useState(!!userId && allowed.includes(userId));
  const [isSending, setIsSending] = useState(false);
  const { isConnected, isRequested, isLoading, connect, allowAccess } = usePerson(userId);
  // Any type other than PRACTITIONER, a missing one included, is treated as a matchmaker in both
  // the texts and the navigation.
  const isProvider = type === 'PRACTITIONER';

  const openProfile = () => {
    // Both detail screens take the same parameters here, and patientInfo goes on under the name
    // patient.
    const params = { provider, patient: patientInfo, referrer: Screens.PROVIDER_ACCESS_SCREEN };
    navigation.navigate(isProvider ? Screens.PROVIDER_DETAIL_SCREEN : Screens.MATCH_MAKER_DETAIL_SCREEN, params);
  };
  // Works with the hasAccess and isConnected of the render in which the button was pressed. When
  // it runs as the callback of connect, isConnected is therefore still false, and the profile
  // opens whatever kind comes back. For a member who was connected before, only 'done' opens it;
  // otherwise they stay here and can try again.
  const choose = () => {
    setIsSending(true);
    allowAccess(hasAccess, ({ kind }) => {
      // Cleared for every outcome, or the page would go on loading after a failed attempt.
      setIsSending(false);
      // Whoever has only just asked to be connected can choose nothing here any more.
      if (kind === 'done' || !isConnected) openProfile();
    });
  };
  // The level is the very value stored in hasAccess, so comparing the two marks exactly one card
  // as chosen.
  const levels = [
    {
      level: true,
      title: 'Full Access',
      text: `${isProvider ? 'Provider' : 'Matchmaker'} can see all your information to help you to reach your personal goals.`,
    },
    {
      level: false,
      title: 'No Access',
      text: `${isProvider ? 'Provider' : 'Your Matchmaker'} will only have access to your general information.`,
    },
  ];
  return (
    <Page
      isLoading={isLoading || isSending}
      onBack={navigation.goBack}
      footer={
        <PrimaryButton
          disabled={isRequested}
          text={
            isRequested ? 'CONNECTION REQUESTED' : hasAccess ? 'CONNECT WITH FULL ACCESS' : 'SELECT NO ACCESS LEVEL'
          }
          onPress={() => (isConnected ? choose() : connect(choose))}
        />
      }
    >
      <PageTitle title="Select Access Level" text="You can change it later anytime" />
      <Subject
        face={<Avatar user={{ name, profilePicture: fullSize(profilePicture), colorCode }} size={120} />}
        title={name}
        text={designation?.toUpperCase()}
      />
      <View role="radiogroup" aria-label="Access level" style={styles.levels}>
        {levels.map(({ level, title, text }) => (
          <Card key={title} isChosen={hasAccess === level} onPress={() => setHasAccess(level)}>
            <Entry title={title} text={text} end={<CheckMark round isOn={hasAccess === level} />} />
          </Card>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ levels: { gap: 12, marginTop: 16 } });

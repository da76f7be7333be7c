import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { LinkText } from 'ov-mobile-shared/src/components/text/LinkText';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { openLink } from 'ov-mobile-shared/src/services/openLink';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';
import { type IntakeParams, useIntake } from './useIntake';

/** Tells what the service is not for. It stands on the way of a new member, and at the end of the intake form. */
export function ExclusionCriteriaScreen({ route, navigation }: ScreenProps<SignupAnswers & IntakeParams>) {
  const { params } = route;
  const { isSaving, save } = useIntake(params, navigation);
  const goOn = () => navigation.push(Screens.ENTER_NAME_SCREEN, { ...params, suicidal: false });

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      isLoading={isSaving}
      picture="emergency"
      title={'Orvanta is not an\nemergency service.'}
      text="Information shared in the application is not always received in real time."
      footer={<PrimaryButton text="Continue" onPress={params?.updateProfileRequest ? save : goOn} />}
    >
      <Text face="manropeBold" size="bodyTextM" color="secondaryText" center>
        {'If you are experiencing an emergency,\nplease call '}
        <LinkText onPress={() => openLink('tel:911')}>911</LinkText>.
      </Text>
      <Text size="bodyTextM" color="mediumContrast" center style={{ marginTop: 8 }}>
        {'If you are experiencing a mental\nhealth emergency call'}
        <Text face="manropeBold">
          {' '}
          <LinkText onPress={() => openLink('tel:988')}>988</LinkText>{' '}
        </Text>
        {'or text\nCrisis Text Line at'}
        <Text face="manropeBold"> 741-741 </Text>
        {'to connect\nwith someone who can help right\naway.'}
      </Text>
    </SignupPage>
  );
}

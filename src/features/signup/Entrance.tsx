import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { hasNotificationPermissions } from 'ov-mobile-shared/src/platform/permissions';
import { push } from 'ov-mobile-shared/src/platform/push';
import { splashScreen } from 'ov-mobile-shared/src/platform/splashScreen';
import { useEffect, useState } from 'react';
import { askForPendingConnections } from '../../flows/pendingConnections';
import { PushNotificationHandler } from '../../notifications/PushNotificationHandler';
import { SOMETHING_WENT_WRONG } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useMember } from '../../store/auth/connector';
import { SignupPage } from './parts/SignupPage';

/** Sends a signed-in member on: to what is left of the onboarding, or to the pending connections. */
export function Entrance({ navigation }: { navigation: Navigation }) {
  const member = useMember();
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    splashScreen.hide();
  }, []);

  useEffect(() => {
    if (hasFailed) return;
    let hasLeft = false;
    askForPendingConnections();
    findNextStep().then(
      (name) => {
        if (hasLeft) return;
        if (name) return navigation.reset({ routes: [{ name }] });
        registerForPushes();
        navigation.reset({ routes: [{ name: Screens.PENDING_CONNECTIONS_SCREEN, params: { data: member } }] });
      },
      () => !hasLeft && setHasFailed(true),
    );
    return () => {
      hasLeft = true;
    };
  }, [hasFailed, member, navigation]);

  if (!hasFailed) return <Page isLoading />;
  return (
    <SignupPage
      picture="something-wrong"
      title={SOMETHING_WENT_WRONG}
      footer={<PrimaryButton text="Retry" onPress={() => setHasFailed(false)} />}
    />
  );
}

/** The step of the onboarding that is left. A refusal, or no network, counts as onboarded; a fault of the back end fails. */
async function findNextStep() {
  const reply = await ProfileService.checkPatientOnboardingStatus();
  if (isErrorReply(reply) || reply.OnboardingStatus !== 'ONBOARDED_PARTIALLY') return undefined;
  const { status } = await hasNotificationPermissions();
  return status === 'granted' ? Screens.ENTER_PHONE_SCREEN : Screens.SIGNUP_NOTIFICATION_SCREEN;
}

/** Nobody waits for this: the app lives without it. */
async function registerForPushes() {
  try {
    await PushNotificationHandler.onIds({ userId: await push.getId() });
  } catch (error) {
    console.warn(error);
  }
}

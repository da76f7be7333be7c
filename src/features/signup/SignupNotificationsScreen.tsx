import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { hasNotificationPermissions, requestNotificationPermissions } from 'ov-mobile-shared/src/platform/permissions';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { NavigationService } from '../../services/NavigationService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';

const BLOCKED = 'Notifications are blocked for this device, Please turn on notifications from device settings.';

export function SignupNotificationsScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const [isAsking, setIsAsking] = useState(false);

  const goOn = () => {
    if (NavigationService.isShowing('App')) navigation.reset({ routes: [{ name: Screens.ENTER_PHONE_SCREEN }] });
    else navigation.push(Screens.ENTER_NAME_SCREEN, route.params);
  };

  const allow = async () => {
    setIsAsking(true);
    await askForPermission().catch(console.warn);
    setIsAsking(false);
    goOn();
  };

  return (
    <SignupPage
      picture="new-Notifications-icon2"
      title="Notifications are a game changer."
      text={
        <>
          {'People who activate them get\n'}
          <Text face="manropeBold" color="secondaryText">
            stay on track and get better results.
          </Text>
          {'\nYou can also turn them off at any time.'}
        </>
      }
      footer={
        <>
          <PrimaryButton text="Allow notifications" disabled={isAsking} onPress={allow} />
          <TextLink text="Skip for now" disabled={isAsking} onPress={goOn} />
        </>
      }
    />
  );
}

async function askForPermission() {
  const { status } = await hasNotificationPermissions();
  if (status === 'denied') await requestNotificationPermissions();
  if (status === 'blocked') AlertUtil.showMessage(BLOCKED, { buttonText: 'Dismiss' });
}

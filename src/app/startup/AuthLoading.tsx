import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ConfirmDialog } from 'ov-mobile-shared/src/components/sheet/ConfirmDialog';
import { useEffect, useState } from 'react';
import { BackHandler, Platform } from 'react-native';
import { AuthStore } from '../../services/AuthStore';
import { ORVANTA_HELP_EMAIL } from '../../services/constants/contacts';
import { LOGGED_OUT } from '../../services/constants/session';
import { NavigationService } from '../../services/NavigationService';
import { USER_LOGGED_IN_SUCCESSFUL } from '../../store/auth/actionTypes';
import { connectAppState } from '../../store/auth/connector';
import { loadFirstScreens } from '../navigation/registry';
import { runGate } from './gate';
import { memberSignedIn } from './memberStart';
import { checkAppVersion } from './updateNotice';

const useDispatch = connectAppState(() => ({}));

/** The first screen of every start, and after each opened sign-in link. */
export function AuthLoading() {
  const { dispatch } = useDispatch();
  const [isUnreachable, setIsUnreachable] = useState(false);
  useEffect(() => {
    void runGate({
      onSignedIn: (session) => {
        dispatch({ type: USER_LOGGED_IN_SUCCESSFUL, data: session });
        memberSignedIn();
        loadFirstScreens(true); // by an opened link too
      },
      onUnreachable: () => setIsUnreachable(true),
      onOpened: checkAppVersion,
    });
    // While the gate waits.
    void AuthStore.getAuthToken().then((token) => loadFirstScreens(!!token && token !== LOGGED_OUT));
  }, [dispatch]);

  return (
    <Page isLoading={!isUnreachable}>
      <ConfirmDialog
        isOpen={isUnreachable}
        title="Connection Error"
        text={`There seems to be a connectivity issue with the server. Please contact support at ${ORVANTA_HELP_EMAIL} for further information.`}
        confirmText="Dismiss"
        onConfirm={leave}
      />
    </Page>
  );
}

/** Only Android lets an app close itself, and it may bring the app back as it was left. */
function leave() {
  NavigationService.navigateTo('NoInternetIntro');
  if (Platform.OS === 'android') BackHandler.exitApp();
}

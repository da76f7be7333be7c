import { StyleSheet, View } from 'react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';

/** The device's prompt for a face or a finger. Both operations reject when they don't succeed. */
export interface BiometricPrompt {
  isSupported(): Promise<unknown>;
  /** Rejects with a `code`: one of `failures` below, or another one where there is nothing to tell. */
  authenticate(): Promise<unknown>;
}
export type BiometryType = 'FaceID' | 'TouchID' | 'Fingerprint';

interface BiometricLoginIconProps {
  isEnabled: boolean;
  touchIdLib: BiometricPrompt;
  biometricsLogin: () => void;
  biometryType: BiometryType;
  resetBiometrics: () => void;
}

/** Failures after which signing in this way is over until it is set up again. */
const failures: Record<string, (type: BiometryType) => string> = {
  UNKNOWN_ERROR: (type) => `${type} Disabled : Please verify your ${type} using pass code in device settings !`,
  NOT_ENROLLED: (type) => `Authentication could not start because ${type} has not enrolled.`,
  NOT_AVAILABLE: (type) => `Authentication could not start because ${type} is disabled on device.`,
};

export function BiometricLoginIcon({
  isEnabled,
  touchIdLib,
  biometricsLogin,
  biometryType,
  resetBiometrics,
}: BiometricLoginIconProps) {
  const fail = (error: { code?: string } | undefined) => {
    const message = failures[error?.code ?? ''];
    if (!message) return;
    resetBiometrics();
    AlertUtil.showErrorMessage(message(biometryType));
  };

  const signIn = () =>
    touchIdLib.isSupported().then(
      () => touchIdLib.authenticate().then(biometricsLogin, fail),
      () => AlertUtil.showErrorMessage('TouchID not supported'),
    );

  const color = isEnabled ? 'blue3' : 'neutral100Icon';
  return (
    <Press aria-label={`Log in with ${biometryType}`} disabled={!isEnabled} onPress={signIn} style={styles.button}>
      {biometryType === 'FaceID' ? (
        <View style={styles.face}>
          <Icon name="maximize" size={30} color={color} />
          <Icon name="smile" size={15} color={color} style={styles.smile} />
        </View>
      ) : (
        <Icon type="Entypo" name="fingerprint" size={30} color={color} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  face: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  smile: { position: 'absolute' },
});

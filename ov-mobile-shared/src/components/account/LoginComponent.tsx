import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { environmentConfig } from '../../constants/environment';
import { AlertUtil } from '../../services/AlertUtil';
import { openLink } from '../../services/openLink';
import { legacyFaces } from '../../styles/text';
import { GradientButton } from '../buttons/GradientButton';
import type { InputHandle } from '../fields/field';
import { Press } from '../press/Press';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';
import { AccountField, useCheckedEmail, useCheckedText } from './AccountField';
import { AccountPage } from './AccountPage';
import { BiometricLoginIcon, type BiometricPrompt, type BiometryType } from './BiometricLoginIcon';

interface LoginComponentProps {
  /** "PATIENT" for members. */
  userType: string;
  isProviderApp?: boolean;
  isLoading?: boolean;
  login: (credentials: { emailOrPhone: string; password: string; type: string }) => void;
  /** What the device knows people by. Without it nothing is offered. */
  biometryType?: BiometryType | '';
  biometryEnabled?: boolean;
  TouchID: BiometricPrompt;
  verifyBiometricsLogin: () => void;
  resetCredentials: () => void;
  forgotPasswordClicked: () => void;
  phoneLoginClicked: () => void;
  magicLinkClicked: () => void;
  signupClicked: () => void;
}

/** Sign-in with an email address and a password. */
export function LoginComponent(props: LoginComponentProps) {
  const { userType, isProviderApp, isLoading, biometryType } = props;
  const email = useCheckedEmail();
  const password = useCheckedText((text) => text !== '');
  const passwordInput = useRef<InputHandle>(null);
  const isMember = userType === 'PATIENT';

  const logIn = () => {
    Keyboard.dismiss();
    if (!email.check()) AlertUtil.showErrorMessage('Invalid email address');
    else if (!password.check()) AlertUtil.showErrorMessage('Invalid password');
    else props.login({ emailOrPhone: email.value, password: password.value, type: userType });
  };

  return (
    <AccountPage isLoading={isLoading}>
      <AccountField
        {...email.field}
        kind="email"
        label="Email"
        errorLabel="Incorrect Email"
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.focus()}
        right={
          biometryType && (
            <BiometricLoginIcon
              biometryType={biometryType}
              isEnabled={!!props.biometryEnabled}
              touchIdLib={props.TouchID}
              biometricsLogin={props.verifyBiometricsLogin}
              resetBiometrics={props.resetCredentials}
            />
          )
        }
      />
      <AccountField
        {...password.field}
        ref={passwordInput}
        kind="password"
        label="Password"
        errorLabel="Invalid Password"
        returnKeyType="send"
        onSubmitEditing={logIn}
      />
      <View style={styles.row}>
        <Link text="Forgot password?" onPress={props.forgotPasswordClicked} />
        {isMember && <Link text="Login with phone" onPress={props.phoneLoginClicked} />}
      </View>
      <GradientButton text="LogIn" onPress={logIn} />
      {isMember && (
        <View>
          <Link blue text="Use Magic link instead" onPress={props.magicLinkClicked} />
          <Press role="link" onPress={props.signupClicked} style={styles.link}>
            <Text color="inputPlaceholder" center style={styles.text}>
              I don’t have an account. <Text color="primaryText">Register</Text>
            </Text>
          </Press>
        </View>
      )}
      {isProviderApp && <ProviderNotice />}
    </AccountPage>
  );
}

function Link({ text, onPress, blue }: { text: string; onPress: () => void; blue?: boolean }) {
  return (
    <Press role="link" onPress={onPress} style={styles.link}>
      <Text color={blue ? 'primaryText' : 'inputPlaceholder'} center style={styles.text}>
        {text}
      </Text>
    </Press>
  );
}

function ProviderNotice() {
  return (
    <Text color="inputPlaceholder" center style={styles.text}>
      To use Orvanta Health as a healthcare provider, you need to be vetted by the Orvanta Clinical Team. To request to
      join the network, please go to{' '}
      <LinkText color="primaryText" onPress={() => openLink(environmentConfig.siteUrl)}>
        {environmentConfig.providerPageUrl}
      </LinkText>
      {'\n\n'}If you’re not a healthcare provider, please download the Orvanta Health app instead
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  link: { minHeight: 44, justifyContent: 'center' },
  text: { ...legacyFaces.roboto, fontSize: 15, lineHeight: 22 },
});

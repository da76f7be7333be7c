import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AlertUtil } from '../../services/AlertUtil';
import type { AccountAuth } from './accountAuth';
import { BiometricLoginIcon } from './BiometricLoginIcon';
import { ConfirmationNumberComponent } from './ConfirmationNumberComponent';
import { LoginComponent } from './LoginComponent';
import { NewPasswordComponent } from './NewPasswordComponent';
import { VerificationCodeComponent } from './VerificationCodeComponent';

const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockImplementation(() => {});
beforeEach(() => jest.clearAllMocks());

const nothing = () => {};
const host = {
  userType: 'PATIENT',
  email: 'alex@example.com',
  clearErrors: nothing,
  resetAction: nothing,
  backClicked: nothing,
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('logs in with a checked address, and says what is wrong with one field at a time', async () => {
  const login = jest.fn();
  const prompt = { isSupported: async () => {}, authenticate: async () => {} };
  await render(
    <LoginComponent
      userType="PATIENT"
      login={login}
      TouchID={prompt}
      verifyBiometricsLogin={nothing}
      resetCredentials={nothing}
      forgotPasswordClicked={nothing}
      phoneLoginClicked={nothing}
      magicLinkClicked={nothing}
      signupClicked={nothing}
    />,
  );
  await press('LogIn');
  await type('Email, Incorrect Email', ' alex@example.com ');
  await press('LogIn');
  await type('Password, Invalid Password', ' secret ');
  await press('LogIn');
  expect(toast.mock.calls).toEqual([['Invalid email address'], ['Invalid password']]);
  expect(login).toHaveBeenCalledWith({ emailOrPhone: 'alex@example.com', password: ' secret ', type: 'PATIENT' });
});

test.each([
  { code: 'UNKNOWN_ERROR', toast: /^FaceID Disabled : Please verify your FaceID using pass code/ },
  { code: 'NOT_ENROLLED', toast: /FaceID has not enrolled/ },
  { code: 'NOT_AVAILABLE', toast: /FaceID is disabled on device/ },
  { code: 'CANCELLED', toast: undefined },
])('a prompt for a face that ends in $code', async ({ code, toast: text }) => {
  const [signIn, reset] = [jest.fn(), jest.fn()];
  const prompt = { isSupported: async () => {}, authenticate: () => Promise.reject({ code }) };
  await render(
    <BiometricLoginIcon
      isEnabled
      biometryType="FaceID"
      touchIdLib={prompt}
      biometricsLogin={signIn}
      resetBiometrics={reset}
    />,
  );
  await press('Log in with FaceID');
  expect(signIn).not.toHaveBeenCalled();
  expect(reset).toHaveBeenCalledTimes(text ? 1 : 0);
  expect(toast.mock.calls).toEqual(text ? [[expect.stringMatching(text)]] : []);
});

test('sends a code again after a minute, and at once after a refusal', async () => {
  jest.useFakeTimers();
  const success = jest.spyOn(AlertUtil, 'showSuccessMessage').mockImplementation(() => {});
  const resend = jest
    .fn()
    .mockResolvedValueOnce({ errors: [{ endUserMessage: 'Too many codes' }] })
    .mockResolvedValueOnce({ successMessage: 'On its way' });
  const context = { emailOrPhone: '555', verificationCodeType: 'PASSWORD_RECOVERY' };
  await render(<VerificationCodeComponent context={context} submit={nothing} resendVerificationCode={resend} />);
  await type('Digit 1 of 4', '1');
  await press('Re-send Code');
  expect(resend).not.toHaveBeenCalled();
  for (let second = 0; second < 60; second++) await act(() => jest.advanceTimersByTime(1000));
  await press('Re-send Code');
  expect(toast).toHaveBeenCalledWith('Too many codes');
  expect(screen.getByLabelText('Digit 1 of 4').props.value).toBe('');
  await press('Re-send Code');
  expect(success).toHaveBeenCalledWith('On its way');
  await press('Re-send Code');
  expect(resend.mock.calls).toEqual([[context], [context]]);
  jest.useRealTimers();
});

test('hands in a code of four digits alone, leads on with it, and forgets whoever leaves without being signed in', async () => {
  const [verifyCode, resetAuth, goOn] = [jest.fn(), jest.fn(), jest.fn()];
  const form = (auth: AccountAuth) => (
    <ConfirmationNumberComponent
      {...host}
      auth={auth}
      phoneNumber="555"
      codeType="PASSWORD_RECOVERY"
      verifyCode={verifyCode}
      resendVerificationCode={async () => ({})}
      resetAuth={resetAuth}
      navigateToPatientOnBoardingScreen={nothing}
      navigateToNewPasswordScreen={goOn}
    />
  );
  const { rerender, unmount } = await render(form({}));
  for (const digit of [1, 2, 3]) await type(`Digit ${digit} of 4`, String(digit));
  await press('Submit');
  expect(toast).toHaveBeenCalledWith('Please enter 4 digit code');
  await type('Digit 4 of 4', '4');
  await press('Submit');
  expect(verifyCode).toHaveBeenCalledWith({
    emailOrPhone: 'alex@example.com',
    codeType: 'PASSWORD_RECOVERY',
    code: '1234',
    userType: 'PATIENT',
  });
  await rerender(form({ codeVerified: true }));
  expect(goOn).toHaveBeenCalledWith({ email: 'alex@example.com', recoveryCode: '1234' });
  expect(resetAuth).not.toHaveBeenCalled();
  await unmount();
  expect(resetAuth).toHaveBeenCalledTimes(1);
});

test('takes a new password that was typed twice the same', async () => {
  const updatePassword = jest.fn();
  await render(<NewPasswordComponent {...host} auth={{}} recoveryCode="1234" updatePassword={updatePassword} />);
  await type('New Password', 'one');
  await press('Done');
  await type('Confirm Password, Invalid Confirm Password', 'other');
  await press('Done');
  expect(toast.mock.calls).toEqual([['Invalid Confirm Password'], ['Both passwords must match']]);
  await type('Confirm Password', 'one');
  await press('Done');
  expect(updatePassword).toHaveBeenCalledWith(expect.objectContaining({ newPassword: 'one', code: '1234' }));
});

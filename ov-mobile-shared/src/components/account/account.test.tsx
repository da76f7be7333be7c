import { fireEvent, render, screen } from '@testing-library/react-native';
import { AlertUtil } from '../../services/AlertUtil';
import { ConfirmationNumberComponent } from './ConfirmationNumberComponent';
import { LoginComponent } from './LoginComponent';
import { NewPasswordComponent } from './NewPasswordComponent';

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

test('hands in a code of four digits alone', async () => {
  const verifyCode = jest.fn();
  await render(
    <ConfirmationNumberComponent
      {...host}
      auth={{}}
      phoneNumber="555"
      codeType="PASSWORD_RECOVERY"
      verifyCode={verifyCode}
      resendVerificationCode={async () => ({})}
      resetAuth={nothing}
      navigateToPatientOnBoardingScreen={nothing}
      navigateToNewPasswordScreen={nothing}
    />,
  );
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

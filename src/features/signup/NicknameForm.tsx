import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { Nick_Name_Input_Error } from 'ov-mobile-shared/src/constants/formLabels';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { NAME_REGEX } from '../../services/constants/patterns';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';

const LONGEST = 80;

export function NicknameForm({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const [nickname, setNickname] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);

  const type = (text: string) => {
    setNickname(text);
    setHasError(null);
  };

  const check = () => {
    const trimmed = nickname.trim();
    const isTooLong = trimmed.length > LONGEST;
    if (isTooLong) AlertUtil.showErrorMessage(`The length of nickname must be less than or equal to ${LONGEST}`);
    const isWrong = !trimmed || isTooLong || !NAME_REGEX.test(trimmed);
    setNickname(trimmed);
    setHasError(isWrong);
    return !isWrong;
  };

  const goOn = () => {
    Keyboard.dismiss();
    if (!check()) return;
    const answers = { ...route.params, nickname: nickname.trim(), data: route.params?.data ?? null };
    navigation.push(Screens.MAGIC_LINK_SCREEN, { ...answers, screenRef: 'EnterName' });
  };

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="new-Welcome-icon-blue"
      pictureSize={80}
      title={'What would you like \nus to call you?'}
      text="You can use a nickname to stay anonymous if you like."
      footer={
        <>
          <FloatingInputField
            labelText="First name or Nickname"
            labelErrorText={Nick_Name_Input_Error}
            inputIconName="user"
            returnKeyType="next"
            value={nickname}
            hasError={hasError}
            changeText={type}
            clearText={() => type('')}
            blur={check}
            submitEditing={goOn}
          />
          <PrimaryButton text="Continue" disabled={!nickname.trim()} onPress={goOn} />
        </>
      }
    />
  );
}

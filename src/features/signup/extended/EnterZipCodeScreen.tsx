import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { Zip_Code_Input_Error, Zip_Code_Input_Label } from 'ov-mobile-shared/src/constants/formLabels';
import { useState } from 'react';
import { ZIP_CODE_REGEX } from '../../../services/constants/patterns';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { SignupPage } from '../parts/SignupPage';
import { Backdrop } from './Backdrop';

export function EnterZipCodeScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const [zipCode, setZipCode] = useState('');
  const [hasError, setHasError] = useState<boolean | null>(null);
  const [hasFocus, setHasFocus] = useState(false);

  const type = (text: string) => {
    setZipCode(text.trim());
    setHasError(null);
  };

  const check = () => {
    const isWrong = !ZIP_CODE_REGEX.test(zipCode);
    setHasFocus(false);
    setHasError(isWrong);
    return !isWrong;
  };

  const goOn = () => {
    if (check()) navigation.push(Screens.EXCLUSION_CRITERIA_SCREEN, { ...route.params, zipCode });
  };

  return (
    <SignupPage
      backdrop={<Backdrop />}
      picture="new-Location-icon"
      title="We’re happy to help you with that."
      text="I can also connect you with resources where you live."
      footer={
        <>
          <FloatingInputField
            testId="Zip-code-input"
            labelText={Zip_Code_Input_Label}
            labelErrorText={Zip_Code_Input_Error}
            inputIconName="map-pin"
            keyboardType="numeric"
            returnKeyType="next"
            value={zipCode}
            hasError={hasError}
            hasFocus={hasFocus}
            changeText={type}
            clearText={() => type('')}
            focus={() => setHasFocus(true)}
            blur={check}
            submitEditing={goOn}
          />
          <PrimaryButton text="Continue" testId="continue" disabled={!zipCode} onPress={goOn} />
        </>
      }
    />
  );
}

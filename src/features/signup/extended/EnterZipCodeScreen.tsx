import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { Zip_Code_Input_Error, Zip_Code_Input_Label } from 'ov-mobile-shared/src/constants/formLabels';
import { Keyboard } from 'react-native';
import { ZIP_CODE_REGEX } from '../../../services/constants/patterns';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { SignupPage } from '../parts/SignupPage';
import { useCheckedText } from '../parts/useCheckedText';
import { Backdrop } from './Backdrop';

export function EnterZipCodeScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const { check, field } = useCheckedText(ZIP_CODE_REGEX);

  const goOn = () => {
    Keyboard.dismiss();
    if (check()) navigation.push(Screens.EXCLUSION_CRITERIA_SCREEN, { ...route.params, zipCode: field.value });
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
            {...field}
            submitEditing={goOn}
          />
          <PrimaryButton text="Continue" testId="continue" disabled={!field.value} onPress={goOn} />
        </>
      }
    />
  );
}

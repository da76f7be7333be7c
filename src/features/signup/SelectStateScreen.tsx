import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { DropDownInputField } from 'ov-mobile-shared/src/components/fields/DropDownInputField';
import { DEFAULT_STATES_OPTIONS } from 'ov-mobile-shared/src/constants/formLabels';
import { useState } from 'react';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { SignupPage } from './parts/SignupPage';

export function SelectStateScreen({ route, navigation }: ScreenProps<SignupAnswers>) {
  const [state, setState] = useState('');
  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      picture="new-Location-icon"
      pictureSize={153}
      title="What state do you live in?"
      text="We want to connect you to the best local resources."
      footer={
        <>
          <DropDownInputField
            label="Select your state"
            options={DEFAULT_STATES_OPTIONS}
            value={state}
            onChange={setState}
            dropDownIconColor="mainBlue"
          />
          <PrimaryButton
            text="Continue"
            disabled={!state}
            onPress={() => navigation.push(Screens.EXCLUSION_CRITERIA_SCREEN, { ...route.params, state })}
          />
        </>
      }
    />
  );
}

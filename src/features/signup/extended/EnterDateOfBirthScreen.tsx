import { DateField } from 'ov-mobile-shared/src/components/fields/DateField';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { CommonStyles } from 'ov-mobile-shared/src/styles/StylesIndex';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GradientPrimaryButton } from '../../../components/GradientPrimaryButton';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { SignupAnswers } from '../answers';
import { SignupPage } from '../parts/SignupPage';

export function EnterDateOfBirthScreen({ route, navigation }: ScreenProps<SignupAnswers | undefined>) {
  const { width, height } = useWindowDimensions();
  const [dateOfBirth, setDateOfBirth] = useState('');
  // The awning hangs from the top, less far down where there is little room. The calendar overlaps its lower end.
  const awning = width / 1.5;
  const end = Math.min(awning, height * 0.27);
  return (
    <SignupPage
      backdrop={
        <View style={styles.backdrop}>
          <Picture name="sign-up-bg" size={[width, awning]} style={{ marginTop: end - awning }} />
        </View>
      }
      picture={
        <View style={[styles.frame, { marginTop: end - 124 }]}>
          <Picture name="calendar" size={68} />
        </View>
      }
      title="In case we get disconnected, what’s your date of birth?"
      text={
        'We use your date of birth to validate your account if you lose access.\n\nWe also use it to wish you a happy birthday 😄'
      }
      footer={
        <>
          <DateField labelText="Date of Birth" value={dateOfBirth} onChange={setDateOfBirth} />
          <GradientPrimaryButton
            text="Continue"
            testId="continue"
            disabled={!dateOfBirth}
            onPress={() => navigation.push(Screens.ENTER_ZIP_CODE_SCREEN, { ...route.params, dateOfBirth })}
          />
        </>
      }
    >
      {/* Nothing else, but what stands here keeps the picture at the top. */}
      <View />
    </SignupPage>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundImage: `linear-gradient(${colors.primaryColorBG}, ${colors.screenBG})`,
  },
  frame: {
    ...CommonStyles.styles.shadowBox,
    width: 120,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

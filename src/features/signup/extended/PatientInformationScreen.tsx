/*
 * Shows the patient form, prefilled from the stored patient, and hands the trimmed answers to the
 * consent screen. The text lives in one state object and the verdicts on it in another; both are
 * keyed by field, as is the ref that holds the inputs for moving the focus. Typing withdraws a
 * field's verdict and leaving the field judges it anew. CONTINUE stays disabled while a required
 * answer is blank, so the press handler has only malformed text left to catch. The rules for the
 * fields come from patientForm.
 */
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { DateField } from 'ov-mobile-shared/src/components/fields/DateField';
import { DropDownInputField } from 'ov-mobile-shared/src/components/fields/DropDownInputField';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { StackedInputField } from 'ov-mobile-shared/src/components/fields/StackedInputField';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import {
  DEFAULT_STATES_OPTIONS,
  DOB_Label,
  UPDATE_PROFILE_DROPDOWN_TYPES,
} from 'ov-mobile-shared/src/constants/formLabels';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectAppointments } from '../../../store/appointments/connector';
import { SignupPage } from '../parts/SignupPage';
import type { IntakeParams } from '../useIntake';
import {
  type FormKey,
  firstWrong,
  formOf,
  isComplete,
  isWrong,
  type TextKey,
  textFields,
  trimmed,
} from './patientForm';

/**
 * Picks only the patient out of the store, since nothing else there matters to this form.
 */
const usePatient = connectAppointments(({ profile }) => ({ patient: profile.patient }));

/** The first part of the intake form: who the member is, and whom to call in an emergency. */
export function PatientInformationScreen({ route, navigation }: ScreenProps<IntakeParams | undefined>) {
  // Serves as the starting value only. The initializer below runs on the first render, so a
  // patient that changes in the store later does not overwrite what has been typed.
  const { patient } = usePatient();
  const [form, setForm] = useState(() => formOf(patient));
  // A field has no entry until it is first judged. After that, true means wrong, false means
  // right, and null means that the text has changed since the last verdict.
  const [errors, setErrors] = useState<Partial<Record<FormKey, boolean | null>>>({});
  // A ref and not state, because storing an input must not cause a render. Entries are looked up
  // at the moment the return key is pressed, so a field can point to one that is mounted after it.
  const fields = useRef<Partial<Record<FormKey, { focus(): void } | null>>>({});

  // The updater form matters: two changes made before the next render both survive, where
  // spreading the rendered form would drop the first.
  const change = (key: FormKey, text: string) => setForm((now) => ({ ...now, [key]: text }));
  const mark = (key: FormKey, hasError: boolean | null) => setErrors((now) => ({ ...now, [key]: hasError }));

  // Tidies and judges a field when the focus goes elsewhere. A phone number typed with a trailing
  // space loses the space and is then tested. An optional field left blank is stored as '' and
  // counts as right, while a required one is marked wrong.
  const leave = (key: TextKey) => {
    // An address can still be empty when its second line is begun.
    if (key === 'address1') return;
    change(key, form[key].trim());
    mark(key, isWrong(key, form[key]));
  };

  const goOn = () => {
    // Only the first wrong field is marked and complained about, so the member gets one message
    // per press.
    const wrong = firstWrong(form);
    if (wrong) {
      mark(wrong, true);
      return AlertUtil.showErrorMessage(textFields[wrong].complaint);
    }
    // Trims once more, because address1 is never trimmed on leaving. The spread of the route's
    // params below copes with undefined and keeps what was already chosen for booking.
    const profileRequest = { ...trimmed(form), isAppointmentFlow: true };
    // Replacing takes this form off the stack, so going back from the consent screen does not lead
    // here.
    navigation.replace(Screens.CONSENT_SCREEN, { ...route.params, profileRequest });
  };

  // Called as a plain function and not rendered as a component. A component created in here would
  // be a new type on each render, and React would remount the input and drop the focus at every
  // keystroke.
  const field = (key: TextKey) => {
    const Field = key === 'fullName' ? StackedInputField : FloatingInputField;
    const { next } = textFields[key];
    return (
      <Field
        {...textFields[key]}
        returnKeyType="next"
        value={form[key]}
        hasError={errors[key]}
        changeText={(text) => {
          // New text makes the old verdict stale, so the mark goes away until the field is left
          // again.
          change(key, text);
          mark(key, null);
        }}
        clearText={() => change(key, '')}
        blur={() => leave(key)}
        submitEditing={() => next && fields.current[next]?.focus()}
        getRef={(input) => {
          fields.current[key] = input;
        }}
      />
    );
  };

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      title="Before we get started we need some information."
      text="This is required to use Orvanta’s services. We use this information to maintain your medical records."
      footer={
        <PrimaryButton text="CONTINUE" testId="request-appointment" disabled={!isComplete(form)} onPress={goOn} />
      }
    >
      <Section title="Personal information">
        {field('firstName')}
        {field('lastName')}
        {field('fullName')}
        <DateField
          ref={(picker) => {
            // DateField is not built by field(), so it registers itself by hand. Without this, the
            // return key in fullName, whose next is 'dob', would find nothing to focus.
            fields.current.dob = picker;
          }}
          labelText="Date of Birth"
          placeholder={DOB_Label}
          value={form.dob}
          onChange={(dob) => change('dob', dob)}
          submitEditing={() => fields.current.phoneNumber?.focus()}
        />
        {field('phoneNumber')}
      </Section>
      <Section title="Current address">
        {field('address1')}
        {field('address2')}
        {field('city')}
        <DropDownInputField
          type={UPDATE_PROFILE_DROPDOWN_TYPES.state}
          options={DEFAULT_STATES_OPTIONS}
          value={form.state}
          onChange={(state) => change('state', state)}
          dropDownIconColor="mainBlue"
        />
        {field('zipCode')}
      </Section>
      <Section title="Emergency contact (optional)">
        {field('emergencyContact')}
        {field('emergencyPhone')}
      </Section>
    </SignupPage>
  );
}

/**
 * Declared outside the screen so that its type stays the same between renders and the fields
 * inside it are not remounted.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" face="manropeBold" size="bodyTextM">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 16 },
});

import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { DateField } from 'ov-mobile-shared/src/components/fields/DateField';
import { DropDownInputField } from 'ov-mobile-shared/src/components/fields/DropDownInputField';
import { FloatingInputField } from 'ov-mobile-shared/src/components/fields/FloatingInputField';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { Lines } from 'ov-mobile-shared/src/components/rows/Lines';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GENDERS, RELATIONSHIPS_TO_CLIENTS } from '../../../services/constants/payments';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectProfile } from '../../../store/profile/connector';
import { Opening } from '../Opening';
import { firstFault, formDataOf, type InsuranceField, NOTHING_ENTERED } from './insuranceForm';
import type { CheckoutParams } from './params';

const usePatient = connectProfile(({ profile }) => ({
  fullName: profile.patient?.fullName ?? '',
  birth: profile.patient?.dob?.slice(0, 10) ?? '',
}));

/** Where the return key leads. */
const NEXT: { [Field in InsuranceField]?: InsuranceField } = {
  fullName: 'birth',
  primarySubscriberName: 'birth',
  employer: 'employerGroupId',
  employerGroupId: 'idCard',
};

export function AddInsuranceInformationScreen({ route, navigation }: ScreenProps<CheckoutParams | undefined>) {
  const known = usePatient();
  const [isPrimary, setIsPrimary] = useState(true);
  const ofMember = { ...NOTHING_ENTERED, fullName: known.fullName, birth: known.birth };
  const [entries, setEntries] = useState(ofMember);
  const [wrong, setWrong] = useState<InsuranceField>();
  const fields = useRef<{ [Field in InsuranceField]?: { focus: () => void } | null }>({});

  const change = (field: InsuranceField) => (text: string) => {
    setEntries((now) => ({ ...now, [field]: text }));
    setWrong((now) => (now === field ? undefined : now));
  };
  const flip = () => {
    setIsPrimary(!isPrimary);
    setEntries(isPrimary ? NOTHING_ENTERED : ofMember);
    setWrong(undefined);
  };
  const goNextScreen = () => {
    const fault = firstFault(isPrimary, entries);
    setWrong(fault?.field);
    if (fault) return AlertUtil.showErrorMessage(fault.message);
    const insuranceData = formDataOf(isPrimary, entries);
    navigation.navigate(Screens.ADD_INSURANCE_PHOTO_ID_SCREEN, { ...route.params, insuranceData });
  };

  const keep = (field: InsuranceField) => (handle: { focus: () => void } | null) => {
    fields.current[field] = handle;
  };
  const text = (field: InsuranceField, labelText: string, testId: string, isTrimmed = false) => {
    const next = NEXT[field];
    return (
      <FloatingInputField
        getRef={keep(field)}
        returnKeyType={next ? 'next' : 'done'}
        submitEditing={() => next && fields.current[next]?.focus()}
        labelText={labelText}
        labelErrorText={`Invalid ${labelText}`}
        hasError={wrong === field}
        testId={testId}
        value={entries[field]}
        changeText={(typed) => change(field)(isTrimmed ? typed.trim() : typed)}
        clearText={() => change(field)('')}
      />
    );
  };
  const birth = (
    <DateField
      ref={keep('birth')}
      hasIcon
      format="MM/DD/YYYY"
      labelText="Date of Birth"
      error={wrong === 'birth' ? 'Invalid Date of Birth' : undefined}
      value={entries.birth}
      onChange={change('birth')}
    />
  );
  const gender = (
    <DropDownInputField
      placeholder="Select Gender"
      options={GENDERS}
      value={entries.gender}
      onChange={change('gender')}
    />
  );
  const idCard = text('idCard', 'ID Card', 'id-card', true);
  return (
    <Page
      onBack={navigation.goBack}
      style={styles.page}
      footer={<PrimaryButton text="Continue" onPress={goNextScreen} />}
    >
      <Opening title="Add insurance" text="We’ll need the following information to verify your insurance coverage." />
      <Lines>
        <ControlRow kind="switch" title="I'm the primary insured " isOn={isPrimary} onPress={flip} />
      </Lines>
      {isPrimary ? (
        <>
          {text('fullName', 'Full Name', 'full-name')}
          {birth}
          {gender}
          {idCard}
        </>
      ) : (
        <>
          {text('primarySubscriberName', "Primary Subscriber's Full Name", 'primary-subscriber-name')}
          {birth}
          <DropDownInputField
            placeholder="Select Relationship to Primary Subscriber"
            options={RELATIONSHIPS_TO_CLIENTS}
            value={entries.relationship}
            onChange={change('relationship')}
          />
          {gender}
          {text('employer', 'Employer', 'employer')}
          {text('employerGroupId', 'Employer Group ID', 'employer-group-id', true)}
          {idCard}
        </>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });

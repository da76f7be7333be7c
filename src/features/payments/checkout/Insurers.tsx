/*
 * Lets a member pick the insurer for an appointment, on two screens that share one radio list,
 * `Payers`. The first loads the insurers for the state in the member's profile and offers a few of
 * them; its link hands the whole loaded list to the second through the route params, which
 * searches it without another request. Both keep the choice in their own state and go on to the
 * same insurance form, adding `selectedInsurance` to the params they were given.
 */
import type { InsurancePayer } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { SliderSearch } from 'ov-mobile-shared/src/components/headers/SliderSearch';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask, WHOOPS } from '../../../services/ask';
import { ORVANTA_HELP_EMAIL } from '../../../services/constants/contacts';
import { PaymentService } from '../../../services/PaymentService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useScreenData } from '../../../services/useScreenData';
import { connectProfile } from '../../../store/profile/connector';
import { Opening } from '../Opening';
import type { CheckoutParams } from './params';

type Props = ScreenProps<CheckoutParams | undefined>;

const SKIP = 'If you don’t know it’s ok to skip this.';
const usePatient = connectProfile(({ profile }) => ({ state: profile.patient?.state }));

interface PayersProps {
  payers: InsurancePayer[];
  chosen?: InsurancePayer;
  onChoose: (payer: InsurancePayer) => void;
}

/**
 * The mark goes by name and not by object, so a choice still shows when the list holds fresh
 * objects for the same insurers.
 */
const Payers = ({ payers, chosen, onChoose }: PayersProps) => (
  <View role="radiogroup" aria-label="Insurance" style={styles.payers}>
    {payers.map((payer) => (
      <Choice
        key={payer._id}
        text={payer.name}
        isChosen={payer.name === chosen?.name}
        onPress={() => onChoose(payer)}
      />
    ))}
  </View>
);

/**
 * A falsy reply is passed on as it is, so a request that brought nothing back isn't mistaken for
 * an empty list. A reply without `data` does become an empty list.
 */
async function loadPayers(state: string | null | undefined) {
  // Without a state there is nothing to ask for: an empty reply takes the place of the request,
  // and the message below is shown just as for a state without insurers.
  const reply = state ? await ask(() => PaymentService.getInsuranceListV2(state), WHOOPS) : { data: [] };
  if (reply && !reply.data?.length) AlertUtil.showErrorMessage('State does not exist with this name');
  return reply && (reply.data ?? []);
}

/** The first five insurers of the member's state. */
export function ApptInsuranceListScreen({ route, navigation }: Props) {
  const { state } = usePatient();
  const {
    data: payers = [],
    status,
    loadAgain,
  } = useScreenData(() => loadPayers(state), state ?? '', { isOnce: true });
  const [chosen, setChosen] = useState<InsurancePayer>();

  // Clears the choice before leaving, because this screen stays mounted beneath the next one. On
  // return no insurer is marked and Continue is disabled until one is chosen again.
  const navigateToOtherInsuranceOptionsScreen = () => {
    setChosen(undefined);
    navigation.navigate(Screens.APPOINTMENT_OTHER_INSURANCE_OPTIONS_LIST_SCREEN, {
      ...route.params,
      insuranceList: payers,
    });
  };
  const goOn = () =>
    navigation.navigate(Screens.ADD_INSURANCE_INFORMATION, { ...route.params, selectedInsurance: chosen });
  return (
    <Page
      onBack={navigation.goBack}
      status={status}
      onRetry={loadAgain}
      footer={<PrimaryButton text="Continue" disabled={!chosen} onPress={goOn} />}
    >
      <Telling picture="insurance" title="What insurance do you have?" text={SKIP}>
        <Payers payers={payers.slice(0, 5)} chosen={chosen} onChoose={setChosen} />
        <TextLink text="I have another insurance" onPress={navigateToOtherInsuranceOptionsScreen} />
      </Telling>
    </Page>
  );
}

/** All insurers, with a search. */
export function ApptOtherInsuranceOptionsListScreen({ route, navigation }: Props) {
  const payers = route.params?.insuranceList ?? [];
  const [query, setQuery] = useState('');
  // Kept apart from the search, so narrowing the list doesn't drop a choice made before.
  const [chosen, setChosen] = useState<InsurancePayer>();
  // " Health " is looked for as "health". Blanks alone become an empty string, which any name
  // includes, so the full list shows.
  const wanted = query.trim().toLowerCase();
  const shown = payers.filter(({ name }) => name.toLowerCase().includes(wanted));

  const goOn = () =>
    navigation.navigate(Screens.ADD_INSURANCE_INFORMATION, { ...route.params, selectedInsurance: chosen });
  return (
    <Page
      header={
        <SliderSearch
          options={{
            listItems: '',
            // Hands the typed text straight on, since the matching is done by `shown`.
            filter: (_, text) => text,
            searchFieldPlaceholder: 'Search Insurance',
            showBack: true,
            backClicked: navigation.goBack,
          }}
          propagate={setQuery}
        />
      }
      footer={<PrimaryButton text="Continue" disabled={!chosen} onPress={goOn} />}
    >
      <Opening title={'Select your\ninsurance'} text={shown.length > 0 ? SKIP : undefined} />
      {shown.length > 0 ? (
        <Payers payers={shown} chosen={chosen} onChoose={setChosen} />
      ) : query ? (
        <EmptyState picture="nothing-found" title="No record found " />
      ) : (
        <EmptyState
          picture="nothing-found"
          title="No insurance"
          text={`No insurance available right now. If you’d like to learn more about insurance, reach out to your matchmaker or email at ${ORVANTA_HELP_EMAIL}.`}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ payers: { alignSelf: 'stretch', gap: 12, marginVertical: 12 } });

/*
 * Asks whether the member will be in a state where the clinician may practice, and turns away
 * those who won't. Two pairs of screens share the same question and refusal views and differ in
 * where the answers lead. One goes on to the payment details; the other returns to the screen that
 * asked, with `stateConsent` set. The states come from the chosen service, and the question hands
 * them to the refusal through the route params.
 */
import type { ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goHome } from '../../../flows/places';
import type { ScreenProps } from '../../../services/routing';
import { type ScreenKey, Screens } from '../../../services/Screens';
import { recordOf } from '../../appointments/bookingSteps';
import { Opening } from '../Opening';
import type { CheckoutParams } from './params';

export interface StateConsentParams extends Omit<CheckoutParams, 'selectedSchedule'> {
  /**
   * Widened to allow null, which `CheckoutParams` is not relied on to accept, hence the `Omit`
   * above.
   */
  selectedSchedule?: CheckoutParams['selectedSchedule'] | null;
  /** Who asks. */
  returnScreenName?: ScreenKey;
  /**
   * Set to true by `goOn` below when the member answers yes.
   */
  stateConsent?: boolean;
}
/** Where the provider may work. */
export type StateRefusalParams = Pick<ServiceOffering, 'operatingStates'>;

interface StateQuestionProps {
  /**
   * Each state is used as its own React key, so the list should hold no duplicates.
   */
  states: string[];
  onBack: () => void;
  onYes: () => void;
  onNo: () => void;
}

/** Clinicians treat only members who are where they have a licence. */
function StateQuestion({ states, onBack, onYes, onNo }: StateQuestionProps) {
  // "Yes" is marked from the start, so pressing Continue without touching the choices takes the
  // `onYes` path.
  const [isThere, setIsThere] = useState(true);
  return (
    <Page
      onBack={onBack}
      style={styles.page}
      footer={<PrimaryButton text="Continue" testId="continue" onPress={isThere ? onYes : onNo} />}
    >
      <Opening
        title="Clinicians can only practice where they are licensed."
        text="You’ll have to be physically present in the state at the time of the appointment, even though it’s delivered via telehealth."
      />
      <Text face="manropeBold">Will you be in one of the following states at the time of your appointment?</Text>
      {states.map((state) => (
        <Text key={state}>⬤ {state}</Text>
      ))}
      <View role="radiogroup" aria-label="Will you be in one of these states?">
        <Pair>
          <Choice center text="No" isChosen={!isThere} onPress={() => setIsThere(false)} />
          <Choice center text="Yes" isChosen={isThere} onPress={() => setIsThere(true)} />
        </Pair>
      </View>
    </Page>
  );
}

/** "Ohio", "Ohio or Texas", "Iowa, Ohio or Texas". */
function anyOf(states: string[]): string {
  // Undefined for an empty list, in which case the sentence ends in "one of their states". A
  // single state is returned alone, without "or".
  const last = states.at(-1);
  return states.length > 1 ? `${states.slice(0, -1).join(', ')} or ${last}` : (last ?? 'one of their states');
}

/**
 * Going home is left to the caller because the two refusal screens do it differently: one
 * navigates to the tab view, the other calls `goHome`.
 */
function StateRefusal({ states, onBack, onHome }: { states: string[]; onBack: () => void; onHome: () => void }) {
  return (
    <Page
      onBack={onBack}
      style={styles.page}
      footer={<PrimaryButton text="Back to Home" testId="backtohome" onPress={onHome} />}
    >
      <Opening title={'Sorry, our\nprescribers aren’t in your state yet.'} />
      <Text>You won’t be able to meet with this type of provider because you’re not located in {anyOf(states)}.</Text>
      <Text>If you selected this by accident, please go back and change it.</Text>
      <Text>Otherwise, you can book an appointment with our matchmakers or coaches - they can practice anywhere.</Text>
    </Page>
  );
}

/**
 * Params, service and states may each be missing. All of these end in an empty list, so the
 * callers can map or sort it without a check.
 */
const statesOf = (params: Pick<CheckoutParams, 'selectedService'> | undefined) =>
  recordOf(params?.selectedService)?.operatingStates ?? [];

export function ExclusionCriteriaForCliniciansScreen({ route, navigation }: ScreenProps<CheckoutParams | undefined>) {
  // Passed to the refusal screen as well, which reads the states from its own params and never
  // sees the service.
  const operatingStates = statesOf(route.params);
  return (
    <StateQuestion
      states={operatingStates}
      onBack={navigation.goBack}
      onYes={() => navigation.navigate(Screens.NEW_PAYMENT_DETAILS_SCREEN, route.params)}
      onNo={() => navigation.navigate(Screens.EXCLUSION_CRITERIA_NOT_PASSED_SCREEN, { operatingStates })}
    />
  );
}

export const ExclusionCriteriaNotPassedScreen = ({
  route,
  navigation,
}: ScreenProps<StateRefusalParams | undefined>) => (
  <StateRefusal
    states={route.params?.operatingStates ?? []}
    onBack={navigation.goBack}
    onHome={() => navigation.navigate(Screens.TAB_VIEW)}
  />
);

export function ApptStateLimitedConsentScreen({ route, navigation }: ScreenProps<StateConsentParams | undefined>) {
  const { params } = route;
  // `toSorted` returns a new array, so the list inside the route params keeps its order.
  const operatingStates = statesOf(params).toSorted();
  const goOn = () => {
    const [provider, service] = [recordOf(params?.selectedProvider), recordOf(params?.selectedService)];
    // The params are spread first so that the later keys win: the records replace what the params
    // held for provider and service, and an earlier `stateConsent` is overwritten.
    const consent = { ...params, selectedProvider: provider, selectedService: service, stateConsent: true };
    // Without a named asker the answer goes to the intake form, which is therefore also the case
    // that pops back below.
    const asker = Screens[params?.returnScreenName ?? 'EXCLUSION_CRITERIA_SCREEN'];
    // The intake form still holds what it is about to save; the others begin anew.
    if (asker === Screens.EXCLUSION_CRITERIA_SCREEN) navigation.navigate(asker, consent, { pop: true });
    else (navigation.replace as (name: string, params: object) => void)(asker, consent);
  };
  return (
    <StateQuestion
      states={operatingStates}
      onBack={navigation.goBack}
      onYes={goOn}
      onNo={() => navigation.navigate(Screens.REQUEST_APPT_STATE_CONSENT_REJECTION_SCREEN, { operatingStates })}
    />
  );
}

export const ApptStateLimitedConsentRejectionScreen = ({
  route,
  navigation,
}: ScreenProps<StateRefusalParams | undefined>) => (
  <StateRefusal
    states={route.params?.operatingStates ?? []}
    onBack={navigation.goBack}
    onHome={() => goHome(navigation)}
  />
);

const styles = StyleSheet.create({ page: { gap: 16 } });

import type { Appointment, BillingProfile } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PrizeDraw } from 'ov-mobile-shared/src/components/prize/PrizeDraw';
import { usePrizeDraw } from 'ov-mobile-shared/src/components/prize/usePrizeDraw';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSaveReward } from '../../flows/reward';
import { ask, later, WHOOPS } from '../../services/ask';
import { PaymentService } from '../../services/PaymentService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';

export interface SessionRewardParams {
  appointment: Partial<Appointment>;
}

/** By then it is there. */
const NEXT_SCREEN = 800;

/** The prize after a session. */
export function SessionRewardScreen({ route, navigation }: ScreenProps<SessionRewardParams>) {
  const { appointment } = route.params;
  const save = useSaveReward({ type: 'APPOINTMENT', reference: appointment.appointmentId ?? null });
  const { prize, isRevealed } = usePrizeDraw((drawn, revealed) => {
    if (drawn.unit === 'pts') void save(drawn, revealed);
  });
  const isMoney = prize.unit === '$';
  const [isLeaving, setIsLeaving] = useState(false);
  /** The money is in the wallet, and no longer to be given away. */
  const [isKept, setIsKept] = useState(false);

  const payItForward = () => {
    navigation.replace(Screens.QUIBLY_QUESTION_SCREEN);
    void later(NEXT_SCREEN).then(() =>
      AlertUtil.showSuccessMessage(`$${prize.luckyNumber} contributed to orvanta community`),
    );
  };
  const keepPrize = async () => {
    setIsLeaving(true);
    let isSafe = prize.luckyNumber === 0 || (await save(prize));
    if (!isSafe && !isMoney) {
      // Points are tried again, but keep nobody here.
      await save(prize);
      isSafe = true;
    }
    setIsKept(isSafe);
    const billing = isSafe ? await loadBilling() : undefined;
    setIsLeaving(false);
    if (!billing) return;
    if (isCovered(billing) || !hasMoreToGive(appointment)) navigation.replace(Screens.QUIBLY_QUESTION_SCREEN);
    else navigation.replace(Screens.COMMUNITY_PAYMENT_SCREEN, { appointment });
  };
  return (
    <Page
      steps={[2, 4]}
      footer={
        isRevealed && (
          <View style={styles.buttons}>
            {isMoney && !isKept && (
              <PrimaryButton
                look="second"
                text="Pay it forward"
                testId="pay-it-forward"
                disabled={isLeaving}
                onPress={payItForward}
              />
            )}
            <PrimaryButton
              text={isMoney ? 'Keep the prize' : 'Thanks Quibly'}
              testId="keep-the-prize"
              isLoading={isLeaving}
              onPress={() => !isLeaving && void keepPrize()}
            />
          </View>
        )
      }
    >
      <PrizeDraw
        prize={prize}
        isRevealed={isRevealed}
        title="Let’s see your prize"
        text="Earn points by doing more in Orvanta, and you can even win funds for your wallet!"
      />
    </Page>
  );
}

const loadBilling = () => ask(() => PaymentService.getPatientInsuranceProfile(), WHOOPS);

const isCovered = ({ insuranceProfile, recurringSubscription }: BillingProfile) =>
  !!(insuranceProfile?.id && insuranceProfile.active) || recurringSubscription?.status === 'ACTIVE';

/** The community has paid a part of it. */
const hasMoreToGive = ({ serviceCost = 0, prePayment }: Partial<Appointment>) =>
  serviceCost > (prePayment?.amountPaid ?? 0);

const styles = StyleSheet.create({ buttons: { gap: 12 } });

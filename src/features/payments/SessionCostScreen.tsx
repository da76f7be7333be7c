import type { Id } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePayment } from '../../flows/payment';
import { leave } from '../../flows/places';
import { usePurse } from '../../flows/purse';
import { PaymentService } from '../../services/PaymentService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { ContributionParams } from '../session/older/contribution';
import { CardListComponent } from './CardListComponent';
import { Secured } from './Secured';

export type SessionCostParams = ContributionParams;

/** Pays for a session that is over; its prize follows. */
export function SessionCostScreen({ route, navigation }: ScreenProps<SessionCostParams>) {
  const { appointment, referrerScreen, delayedFeedback } = route.params;
  const { appointmentId = '', serviceCost = 0 } = appointment;
  const recommendedCost = appointment.recommendedCost ?? serviceCost;
  const { cards, balance, retryCards, ...purse } = usePurse();
  const { run, charge, fetchWalletSilently, isPaying, question } = usePayment();
  const [picked, setPicked] = useState<Id>();
  const chosen = cards.find(({ cardId }) => cardId === picked);

  const pay = (send: () => ReturnType<typeof PaymentService.payFromWallet>) =>
    run(async () => {
      const paid = await charge(`APPOINTMENT_CHARGES ${appointmentId}`, send);
      if (!paid) return;
      AlertUtil.showSuccessMessage(paid.message ?? 'Payment successful');
      fetchWalletSilently({ isQuiet: true });
      navigation.replace(Screens.REWARD_POINTS_SCREEN, route.params);
    });
  const navigateBack = () => (referrerScreen ? leave(navigation) : navigation.navigate(Screens.APPOINTMENTS_SCREEN));

  return (
    <Page
      onBack={delayedFeedback ? undefined : navigateBack}
      steps={[0, 5]}
      {...purse}
      isLoading={isPaying}
      style={styles.page}
      footer={
        <View style={styles.buttons}>
          {cards.length === 0 ? (
            <>
              <Secured />
              <PrimaryButton
                text="Add Card"
                testId="add-card"
                onPress={() => navigation.navigate(Screens.PAYMENT_SCREEN)}
              />
            </>
          ) : (
            chosen && (
              <>
                <Secured />
                <PrimaryButton
                  isFinal
                  text="Pay With A Card"
                  testId="pay-with-card"
                  onPress={() => pay(() => PaymentService.payAppointmentWithCard(appointmentId, chosen.cardId))}
                />
              </>
            )
          )}
          {balance >= recommendedCost && (
            <PrimaryButton
              look="second"
              isFinal
              text="Pay via wallet"
              testId="pay-via-wallet"
              onPress={() => pay(() => PaymentService.payFromWallet(appointmentId))}
            />
          )}
        </View>
      }
    >
      <Text role="heading" face="serifProBold" size="TextH3" center>
        Pay For Your Session
      </Text>
      <Text face="manropeBold" color="successText" center style={styles.amount}>
        ${recommendedCost}
      </Text>
      <Text color="mediumContrast" center>
        Amount Due
      </Text>
      <Text face="manropeBold" center style={styles.balance}>
        Account Balance : ${balance}
      </Text>
      <CardListComponent
        cards={cards}
        onRetry={retryCards}
        chosen={picked}
        onChoose={setPicked}
        onManage={() => navigation.navigate(Screens.CARD_LIST_SCREEN)}
      />
      {question}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 },
  amount: { fontSize: 40, lineHeight: 52, letterSpacing: 0 },
  balance: { marginVertical: 12 },
  buttons: { gap: 12 },
});

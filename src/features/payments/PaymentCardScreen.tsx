import type { SavedCard } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef, useState } from 'react';
import { type CardFormData, EMPTY_CARD } from '../../components/payment/CardInputUtilities';
import { CreditCardInput } from '../../components/payment/CreditCardInput';
import { type Payment, usePayment } from '../../flows/payment';
import type { ScreenProps } from '../../services/routing';
import type { CardScreenParams } from './payStep';

const isSame = (one: CardFormData, other: CardFormData) => JSON.stringify(one.values) === JSON.stringify(other.values);

/** Saves a new card, and pays with it what the opener asks for. */
export function PaymentCardScreen({ route, navigation }: ScreenProps<CardScreenParams | undefined>) {
  const { run, saveCard, payByCard, isPaying, question } = usePayment();
  const [form, setForm] = useState(EMPTY_CARD);
  /** After a refused charge the card is there already. */
  const saved = useRef<{ form: CardFormData; card: SavedCard }>(undefined);

  const save = async () => {
    if (saved.current && isSame(saved.current.form, form)) return saved.current.card;
    const card = await saveCard(form);
    saved.current = card && { form, card };
    return card;
  };

  const submit = () =>
    run(async () => {
      const card = await save();
      if (!card) return;
      const params = route.params ?? {};
      if (!params.onSuccess) return navigation.goBack();

      if (params.type === 'APP_SUBSCRIPTIONS')
        return new Promise<void>((end) => {
          const done = () => {
            navigation.goBack();
            end();
          };
          const fail = (message: string) => {
            AlertUtil.showErrorMessage(message);
            end();
          };
          params.onSuccess?.(card.cardId, done, fail);
        });
      if (params.type === 'ADD_FUNDS') {
        params.onSuccess(card.cardId);
        return navigation.goBack();
      }

      const { amount = 0, type: paymentType = 'APPOINTMENT_CHARGES', reference = '' } = params;
      const payment: Payment = { amount, paymentType, reference };
      const paid = await payByCard(payment, card.cardId);
      if (!paid) return;
      AlertUtil.showSuccessMessage('Payment processed successfully');
      if (params.type === 'SESSION_POST_PAYMENT') {
        params.onSuccess(paid.chargeId ?? '');
        navigation.goBack();
      } else {
        navigation.goBack();
        params.onSuccess(paid);
      }
    });

  return (
    <Page
      onBack={navigation.goBack}
      title="Add New Card"
      isLoading={isPaying}
      footer={<PrimaryButton isFinal text="Pay Now" disabled={!form.valid} onPress={submit} />}
    >
      <CreditCardInput card={form} onChange={setForm} />
      {question}
    </Page>
  );
}

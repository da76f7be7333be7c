import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useEffect } from 'react';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectPayment } from '../../store/payment/connector';
import { CardListComponent } from './CardListComponent';
import type { CardScreenParams } from './payStep';

const useCards = connectPayment(({ payment }) => ({ cards: payment.cardsList, isLoading: payment.isLoading }));

/** The saved cards, to delete them or to add one. */
export function CardListScreen({ route, navigation }: ScreenProps<CardScreenParams | undefined>) {
  const { cards, isLoading, fetchCardsList, deleteCard } = useCards();
  useEffect(() => void fetchCardsList(), [fetchCardsList]);
  return (
    <Page
      onBack={navigation.goBack}
      title="Payment Method(s)"
      status={isLoading && cards.length === 0 ? 'loading' : undefined}
      footer={
        <PrimaryButton
          text="Add payment method"
          testId="add-payment-method"
          onPress={() => navigation.navigate(Screens.PAYMENT_SCREEN, route.params)}
        />
      }
    >
      <CardListComponent cards={cards} onDelete={(cardId) => deleteCard({ payload: cardId })} />
    </Page>
  );
}

import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useEffect } from 'react';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useTask } from '../../services/useTask';
import { connectPayment } from '../../store/payment/connector';
import { CardListComponent } from './CardListComponent';
import type { CardScreenParams } from './payStep';

const useCards = connectPayment(({ payment: { cardsList, isLoading, failed } }) => ({
  cards: cardsList,
  isLoading,
  hasFailed: failed.cardsList,
}));

/** The saved cards, to delete them or to add one. */
export function CardListScreen({ route, navigation }: ScreenProps<CardScreenParams | undefined>) {
  const { cards, isLoading, hasFailed, fetchCardsList, deleteCard } = useCards();
  const { busyWith, run } = useTask();
  const isMissing = cards.length === 0;
  useEffect(() => void fetchCardsList(), [fetchCardsList]);
  const addCard = () => {
    // Whoever has come to pay does so with the new card, and need not come back here.
    if (route.params?.onSuccess) navigation.replace(Screens.PAYMENT_SCREEN, route.params);
    else navigation.navigate(Screens.PAYMENT_SCREEN, route.params);
  };
  return (
    <Page
      onBack={navigation.goBack}
      title="Payment Method(s)"
      isLoading={!!busyWith}
      status={isMissing && isLoading && !hasFailed ? 'loading' : undefined}
      footer={<PrimaryButton text="Add payment method" testId="add-payment-method" onPress={addCard} />}
    >
      <CardListComponent
        cards={cards}
        onRetry={isMissing && hasFailed ? () => fetchCardsList() : undefined}
        onDelete={(cardId) => run(() => new Promise((end) => deleteCard({ payload: cardId }, end)))}
      />
    </Page>
  );
}

import type { PaymentTransaction, SavedCard } from 'ov-mobile-shared/src/api/records';
import { FilterButton } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import { AddCardButton } from 'ov-mobile-shared/src/components/buttons/AddCardButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { BalanceTile } from 'ov-mobile-shared/src/components/cards/BalanceTile';
import { SideScroll } from 'ov-mobile-shared/src/components/cards/SideScroll';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Notice } from 'ov-mobile-shared/src/components/marks/Notice';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { CardViewItem } from 'ov-mobile-shared/src/components/rows/CardViewItem';
import { useSheets } from 'ov-mobile-shared/src/components/sheet/useSheets';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddPaymentCardModal } from '../../components/payment/AddPaymentCardModal';
import { CardsNotLoaded } from '../../components/payment/CardsNotLoaded';
import { usePayment } from '../../flows/payment';
import { usePurse } from '../../flows/purse';
import type { ScreenProps } from '../../services/routing';
import { connectPayment } from '../../store/payment/connector';
import { TransactionList } from './TransactionList';
import { FilterSheet, TransactionSheet } from './TransactionSheets';
import { useTransactions } from './useTransactions';
import { AddFundsSheet, cardTexts, SavedCardSheet } from './WalletSheets';

const useStore = connectPayment(() => ({}));

export function MyWalletScreen({ navigation }: ScreenProps) {
  const { deleteCard } = useStore();
  const { cards, balance, retryCards, ...purse } = usePurse();
  const { run, topUp, saveCard, isPaying, question } = usePayment();
  const { entries, filter, isLoading, loadAgain, apply } = useTransactions();
  const isFiltered = Object.values(filter).some(Boolean);
  const sheets = useSheets<'funds' | 'new card' | 'card' | 'payment' | 'filter'>();
  const [card, setCard] = useState<SavedCard>();
  const [payment, setPayment] = useState<PaymentTransaction>();

  const remove = () => {
    sheets.close();
    void run(() => new Promise((end) => (card ? deleteCard({ payload: card.cardId }, end) : end(undefined))));
  };
  const save: Parameters<typeof AddPaymentCardModal>[0]['onSubmit'] = async (form) => {
    sheets.close();
    let saved: SavedCard | undefined;
    await run(async () => {
      saved = await saveCard(form);
    });
    return saved;
  };

  const { onClosed, ...newCard } = sheets.of('new card');
  return (
    <Page
      onBack={navigation.goBack}
      right={!purse.status && <FilterButton isActive={isFiltered} onPress={() => sheets.show('filter')} />}
      {...purse}
      isLoading={isPaying}
      footer={<PrimaryButton text="Add Funds" onPress={() => sheets.show('funds')} />}
    >
      <PageTitle
        tight
        title="My wallet"
        text={retryCards ? undefined : `${cards.length} payment option${cards.length === 1 ? '' : 's'}`}
      />
      {balance === 0 && (
        <View style={styles.notice}>
          <Notice tone="waiting">Add funds to your account to pay for sessions</Notice>
        </View>
      )}
      <View style={styles.purse}>
        <SideScroll hasShadows>
          <BalanceTile amount={`$${balance}`} text="Account balance" color={balance > 0 ? 'successText' : undefined} />
          {cards.map((one) => (
            <View key={one.cardId} style={styles.card}>
              <CardViewItem
                {...cardTexts(one)}
                touchable
                showCardDetails={() => {
                  setCard(one);
                  sheets.show('card');
                }}
              />
            </View>
          ))}
          <AddCardButton onPress={() => sheets.show('new card')} />
        </SideScroll>
        {retryCards && <CardsNotLoaded onRetry={retryCards} />}
      </View>
      {isLoading ? (
        <View style={styles.loader}>
          <ContentLoader numItems={4} />
        </View>
      ) : entries ? (
        <TransactionList
          entries={entries}
          isFiltered={isFiltered}
          onPress={(entry) => {
            setPayment(entry);
            sheets.show('payment');
          }}
        />
      ) : (
        <FailedState onRetry={() => loadAgain()} />
      )}

      <AddFundsSheet
        {...sheets.of('funds')}
        balance={balance}
        cards={cards}
        onNewCard={() => sheets.show('new card')}
        onAdd={(paymentToken, amount) => {
          sheets.close();
          void run(() => topUp({ paymentToken, amount })).then(() => loadAgain({ isQuiet: true }));
        }}
      />
      <AddPaymentCardModal {...newCard} onClose={onClosed} onSubmit={save} />
      <SavedCardSheet {...sheets.of('card')} card={card} onDelete={remove} />
      <TransactionSheet {...sheets.of('payment')} entry={payment} />
      <FilterSheet
        {...sheets.of('filter')}
        filter={filter}
        count={entries?.length}
        onFilter={(next) => {
          sheets.close();
          void apply(next);
        }}
      />
      {question}
    </Page>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 20 },
  purse: { marginTop: 16, gap: 8 },
  card: { width: 327 },
  loader: { marginTop: 28 },
});

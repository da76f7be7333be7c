import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { EMPTY_CARD } from '../components/payment/CardInputUtilities';
import { AuthStore } from '../services/AuthStore';
import { PaymentService } from '../services/PaymentService';
import { testStore } from '../store/testing';
import { type Payment, usePayment } from './payment';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ setOptions() {} }) }));

const payment: Payment = { amount: 5, paymentType: 'DONATIONS', reference: 'group' };
const getToken = jest.spyOn(PaymentService, 'getStripeToken').mockResolvedValue({ id: 'typed' });
const addCard = jest.spyOn(PaymentService, 'addCard').mockReturnValue(new Promise(() => {}));
const sent = jest.spyOn(PaymentService, 'deductGenericCardPayment').mockReturnValue(new Promise(() => {}));

async function start() {
  const { store } = testStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return (await renderHook(() => usePayment(), { wrapper })).result;
}

test('nothing is paid where a second press could pay twice', async () => {
  const { current } = await start();
  await expect(current.payByCard(payment, 'card')).rejects.toThrow('Pay inside of `run`');
  await act(async () => void current.run(() => current.payByCard(payment, 'card')));
  expect(sent).toHaveBeenCalledTimes(1);
});

test('a card that is typed is not saved for whoever signs in meanwhile', async () => {
  const { current } = await start();
  const processor = Promise.withResolvers<{ id: string }>();
  getToken.mockReturnValueOnce(processor.promise);
  await act(async () => {
    void current.saveCard(EMPTY_CARD);
    await AuthStore.setAuthToken('another member');
    processor.resolve({ id: 'typed' });
  });
  expect(addCard).not.toHaveBeenCalled();

  await act(async () => void current.saveCard(EMPTY_CARD));
  expect(addCard).toHaveBeenCalledWith('typed');
});

import { act, fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { USER_LOGOUT } from '../../store/auth/actionTypes';
import { testStore } from '../../store/testing';
import { Composer } from './Composer';

test('what was begun is there the next time, in its own chat, until it is sent', async () => {
  jest.useFakeTimers();
  const { store } = testStore({ state: { chat: { liveChatWith: 'maya' } } });
  const open = async (connectionId: string) => {
    const composer = <Composer connectionId={connectionId} name="" canWrite onSend={jest.fn()} onAttach={jest.fn()} />;
    const screen = await render(<Provider store={store}>{composer}</Provider>);
    return { ...screen, field: screen.getByLabelText(/^Message/) };
  };

  const first = await open('maya');
  await fireEvent.changeText(first.field, 'I wanted to ask');
  await act(async () => jest.runAllTimers());
  await fireEvent.changeText(first.field, 'I wanted to ask you');
  await first.unmount();
  const other = await open('jonah');
  expect(other.field.props.value).toBe('');
  await other.unmount();

  const again = await open('maya');
  expect(again.field.props.value).toBe('I wanted to ask you');
  await fireEvent.press(again.getByLabelText('Send'));
  await again.unmount();
  const last = await open('maya');
  expect(last.field.props.value).toBe('');
  await fireEvent.changeText(last.field, 'Not for the next member');
  await act(async () => store.dispatch({ type: USER_LOGOUT }));
  await last.unmount();
  expect(store.getState().chat.drafts).toEqual({});
});

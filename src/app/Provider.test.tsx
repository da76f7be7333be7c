/*
 * Renders the real `Provider` and `ScreenNet` around small screens that either use the store or
 * throw. The tests follow a store update to the text on screen, a fault to the crash page and its
 * mail, and a fault inside one net that leaves its neighbour working. Only the console, the
 * current route and the opening of links are replaced.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import type { ReactNode } from 'react';
import { Linking } from 'react-native';
import { NavigationService } from '../services/NavigationService';
import { connectAuth } from '../store/auth/connector';
import { Provider, ScreenNet } from './Provider';

const useAuth = connectAuth();
const useConnectivity = connectAuth(({ auth }) => ({ isOnline: auth.networkConnected }));

function Screen() {
  const { updateNetworkStatus } = useAuth();
  const { isOnline } = useConnectivity();
  return <Text onPress={() => updateNetworkStatus({ isConnected: false })}>{isOnline ? 'online' : 'offline'}</Text>;
}

/**
 * Throws while it is drawn, which is the kind of fault that an error boundary catches.
 */
function Broken(): never {
  throw new Error('Oh no');
}

// `Provider` and `ScreenNet` warn of each fault they catch, and React logs it as well; the
// expected faults would fill the output.
beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});

test('hands slices and action creators to screens', async () => {
  await render(
    <Provider>
      <Screen />
    </Provider>,
  );
  // `Provider` draws nothing until the stored state is restored, so the first look has to wait.
  // After that `getByText` is enough.
  await fireEvent.press(await screen.findByText('online'));
  expect(screen.getByText('offline')).toBeOnTheScreen();
});

test('a screen that fails gives way to the crash page, which can be reported', async () => {
  jest.spyOn(NavigationService, 'getCurrentRouteParams').mockReturnValue({ routeName: 'chatInstance' });
  // Stands for a device that cannot open the link. The call is recorded all the same, and the
  // address is read from it below.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error());
  await render(
    <Provider>
      <Broken />
    </Provider>,
  );
  expect(await screen.findByRole('heading')).toHaveTextContent(/^Something went wrong/);
  await fireEvent.press(screen.getByText('View Details'));
  expect(screen.getByText('The error corresponding screen is chatInstance')).toBeOnTheScreen();
  expect(screen.getByText('Oh no')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Hide Details'));
  expect(screen.queryByText('Oh no')).toBeNull();

  await fireEvent.press(screen.getByText('Send Crash Report'));
  // Parsing the address checks the decoded values, whatever way they were encoded. If no link was
  // opened, the empty string makes `new URL` throw and the test fails.
  const { protocol, pathname, searchParams } = new URL(openURL.mock.calls[0]?.[0] ?? '');
  expect([protocol, pathname, searchParams.get('subject')]).toEqual([
    'mailto:',
    environmentConfig.crashReportEmail,
    'Member App Crashed',
  ]);
  // The pattern has no end anchor, because the lines of the stack after the first depend on where
  // the code runs.
  expect(searchParams.get('body')).toMatch(
    /^Here are the crash details: \nThe error appeared on screen chatInstance\n\n\nError Message: Oh no\n\n\nStackTrace: \nError: Oh no/,
  );
});

test('one that fails takes no other with it, leads back, and is drawn anew when the member returns', async () => {
  const onBack = jest.fn();
  const screens = (content: ReactNode, isShown = true) => (
    <Provider>
      <Screen />
      <ScreenNet isShown={isShown} onBack={onBack}>
        {content}
      </ScreenNet>
    </Provider>
  );
  await render(screens(<Broken />));
  expect(await screen.findByRole('heading')).toHaveTextContent(/^Something went wrong/);
  // The neighbour outside the net still reaches the store and redraws.
  await fireEvent.press(screen.getByText('online'));
  expect(screen.getByText('offline')).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalled();

  // Both steps are needed: hiding the screen only registers the cleanup that clears the crash, and
  // showing it again runs that cleanup.
  await screen.rerender(screens(<Text>Whole again</Text>, false));
  await screen.rerender(screens(<Text>Whole again</Text>));
  expect(screen.getByText('Whole again')).toBeOnTheScreen();
});

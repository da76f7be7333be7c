import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { makeConnection } from 'ov-mobile-shared/src/api/examples/connections';
import { makeProfile } from 'ov-mobile-shared/src/api/examples/members';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { ProfileService } from '../../../services/ProfileService';
import { testStore } from '../../../store/testing';
import { MatchMakerScreen } from './MatchMakerScreen';

type Navigation = ComponentProps<typeof MatchMakerScreen>['navigation'];

const maya = makeConnection({ connectionId: 'maya', name: 'Maya', type: 'MATCH_MAKER' });
const formBot = makeConnection({ connectionId: 'form', name: 'Before we meet', type: 'CHAT_BOT' });
const mascot = makeConnection({ connectionId: 'mascot', name: 'Orvanta ChatBot', type: 'CHAT_BOT' });

afterEach(() => jest.restoreAllMocks());

async function open(activeConnections: (typeof maya)[], path = {}, sendbirdStatus: 0 | 2 = 2) {
  const went: unknown[] = [];
  const go = (how: string) => (target: unknown) => void went.push(how, target);
  const navigation = {
    push: go('push'),
    reset: go('reset'),
    isFocused: () => went.length === 0,
    addListener: () => () => {},
  };
  const noted = jest.spyOn(ProfileService, 'updatePostOnboardingAttempt').mockResolvedValue({});
  const shortOnBoardingDetail = {
    needAppointment: false,
    talkToMatchMaker: false,
    postOnboardingAttempt: false,
    ...path,
  };
  const lists = { activeConnections, pastConnections: [], requestedConnections: [] };
  const { store } = testStore({
    state: { auth: { meta: { userId: 'alex', nickname: 'Alex' } }, chat: { sendbirdStatus } },
    outside: {
      ProfileService: {
        getProfile: async () => makeProfile({ shortOnBoardingDetail }),
        getConnections: async () => lists,
        getPendingConnections: async () => [],
      },
      SendBirdAction: {
        getInstance: () => ({ sb: { createMyGroupChannelListQuery: () => ({ hasNext: false }) } }) as never,
      },
    },
  });
  const props = {
    navigation: navigation as unknown as Navigation,
    route: { key: '', name: 'MatchMakerScreen', params: undefined },
  } as const;
  await render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <MatchMakerScreen {...props} />
      </NavigationContext>
    </Provider>,
  );
  return { went, noted };
}

const chat = 'Chat with me';
const form = 'Complete your pre-\nappointment form';
const booking = 'Book an appointment yourself';
const tools = 'Start using our digital tools';

it.each([
  { connections: [mascot, formBot, maya], path: {}, cards: [chat, booking, tools] },
  { connections: [mascot, formBot, maya], path: { needAppointment: true }, cards: [chat, form, tools] },
  { connections: [mascot, maya], path: { talkToMatchMaker: true }, cards: [chat, tools] },
  { connections: [], path: {}, cards: [booking, tools] },
])('offers $cards', async ({ connections, path, cards }) => {
  await open(connections, path);
  await screen.findByText(tools);
  expect([chat, form, booking, tools].filter((title) => screen.queryByText(title))).toEqual(cards);
  expect(!!screen.queryByRole('heading', { name: /^Hi! I’m Maya/ })).toBe(cards.includes(chat));
});

const stack = (name: string, params: object) => [
  'reset',
  { routes: [{ name, params: expect.objectContaining(params) }] },
];
it.each([
  {
    card: chat,
    status: 2,
    leads: stack('LiveChatWindow', {
      referrer: 'tabView',
      connection: expect.objectContaining({ connectionId: 'maya' }),
    }),
  },
  { card: chat, status: 0, leads: [] },
  { card: form, status: 0, leads: ['push', 'chatInstance'] },
] as const)('follows $card while the chat service is at $status', async ({ card, status, leads }) => {
  const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockReturnValue();
  const { went, noted } = await open([formBot, maya], { needAppointment: true }, status);
  await fireEvent.press(await screen.findByText(card));
  expect(went).toEqual(leads);
  expect(noted).toHaveBeenCalledTimes(1);
  expect(toast.mock.calls).toEqual(leads.length ? [] : [['Please wait until chat service is connected']]);
});

it('leads a member who has chosen before straight to the tabs', async () => {
  const { went } = await open([maya], { postOnboardingAttempt: true });
  expect(went).toEqual(['reset', { routes: [{ name: 'tabView' }] }]);
});

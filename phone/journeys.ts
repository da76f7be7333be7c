// What a member does on the phone. Each journey begins with the app's start.
import type { CallName } from '../sandbox/src/core/trouble.ts';
import { faults } from './faults.ts';
import { arrive, choose, find, isCalled, open, press, screenNames, see, until, write } from './hand.ts';
import { loseNetwork } from './native/expo.ts';
import { fire } from './native/modules.ts';
import { askSandbox, type Sandbox, sandboxLink, traffic } from './native/network.ts';
import { told } from './native/olderModules.ts';
import type { Device } from './native/reactNative.ts';
import { isStanding, sentVideo } from './native/video.ts';
import { listen } from './readers.ts';

export interface Journey {
  /** Opens the app by a sign-in link. */
  member?: string;
  /** In a build for a real environment, which has the outside services' libraries. */
  withServices?: true;
  walk(device: Device, sandbox: Sandbox): Promise<void>;
}

interface Deed {
  who: 'alex' | 'sam';
  prepare: () => Promise<void>;
  act: () => Promise<void>;
  /** What is asked then. */
  calls: [name: CallName, request: RegExp][];
}

/** Up to the page on which the appointment is confirmed. */
async function chooseTherapy() {
  await open('SelectServiceTypeScreen');
  await press(/Therapy/);
  await press(/^Individual therapy/);
  await press('Schedule');
  await press(/^Maya Okafor/);
  await press('Select provider');
  await press(/ to \d\d:/, 0);
  await press('Next');
}

const deeds: Record<string, Deed> = {
  'a payment': {
    who: 'alex',
    async prepare() {
      await open('GenericPaymentScreen');
      await press('Manage');
      await press('Add payment method');
      await write('Cardholder Name', 'Alex Rivera');
      await write('Card number', '4242 4242 4242 4242');
      await write('Expiration', '07/48');
      await write('CVC', '123');
      await write('Billing zip', '78701');
    },
    act: () => press('Pay Now'),
    calls: [
      ['CARD_TOKEN', /v1\/tokens/],
      ['ADD_CARD', /cards\/add/],
      ['PAY_GENERIC_VIA_CARD', /capture\/generic/],
    ],
  },
  'a booking': {
    who: 'sam',
    prepare: chooseTherapy,
    act: () => press('Confirm Appointment'),
    calls: [
      ['GET_PATIENT_INSURANCE_PROFILE', /GET .*billingProfile/],
      ['REQUEST_APPOINTMENT', /POST .*scheduling\/appointment/],
    ],
  },
  'a chat': {
    who: 'alex',
    async prepare() {
      await open('chatContactList');
      await press(/Maya Okafor/);
    },
    async act() {
      for (const text of ['Good morning', 'I could not sleep']) {
        await write('Message Maya Okafor', text);
        await press('Send');
      }
    },
    calls: [['chat:sendUserMessage', /"chat:sendUserMessage"/]],
  },
  'a chatbot': {
    who: 'alex',
    prepare: () => open('ChatBotActivity').then(() => {}),
    act: () => press(/All questions/),
    calls: [
      ['GET_CHAT_TOKEN', /token\/generate/],
      ['GET_CHAT_BOT_HISTORY', /chat\/history/],
      ['GET_NEXT_CONTENT_BLOCK', /processUserResponse/],
    ],
  },
  'an answer to a chatbot': {
    who: 'alex',
    async prepare() {
      await open('ChatBotActivity');
      await press(/All questions/);
      await see('Skip to next');
    },
    act: () => press('Skip to next'),
    calls: [['GET_NEXT_CONTENT_BLOCK', /processUserResponse/]],
  },
};
/** Nobody but a member who presses something sends these. */
const DEED = /^(POST|PUT|PATCH|DELETE) \S*\/(billing|cards|scheduling|conversation)\/|"chat:send/;

/** Another member's sign-in link is opened at each moment of it. */
const leaves = ({ who, prepare, act, calls }: Deed): Journey => ({
  member: 'alex',
  async walk({ platform, emit }, sandbox) {
    const signIn = async (member: string) => {
      const { link } = await askSandbox<{ link: string }>(sandbox, '/sandbox/link', { member });
      emit('url', { url: sandboxLink(link, platform) });
      await see(new RegExp(`^Signed in as ${member}`, 'i'));
      await arrive('tabView');
    };
    await see('You Have New Pending Connections');
    await press('Continue');
    await arrive('tabView');
    if (who === 'sam') await signIn(who);
    for (const [endpoint, request] of calls) {
      await prepare();
      await askSandbox(sandbox, '/sandbox/failure', { endpoint, kind: 'hold' });
      let start = traffic.length;
      const happens = (test: (line: string) => boolean) =>
        until(endpoint, () => traffic.slice(start).some(test) || undefined);
      await act();
      await happens((line) => request.test(line));

      start = traffic.length;
      await signIn(who === 'sam' ? 'alex' : 'sam');
      await askSandbox(sandbox, '/sandbox/failure/release', {});
      if (!endpoint.startsWith('chat:')) await happens((line) => /^\d+ /.test(line) && request.test(line));
      await open('SettingsScreen');
      const late = traffic.slice(start).filter((line) => DEED.test(line));
      if (late.length > 0) throw new Error(`After ${endpoint} the next member's phone still sent ${late}`);
      await signIn(who);
    }
  },
});

export const journeys: Record<string, Journey> = {
  ...Object.fromEntries(Object.entries(deeds).map(([what, deed]) => [`leaves ${what} with its member`, leaves(deed)])),

  'signs up': {
    async walk({ platform, emit }, sandbox) {
      await see(/^Feel better/);
      for (const _ of ['first half', 'second half']) await press('Continue', 0);
      await see(/We always keep your information/);
      await press('Continue');
      await press(/Explore the app on my own/);
      await choose('Select your state', 'Texas');
      await press('Continue');
      await see(/not an emergency service/);
      await press('Continue');
      await write('First name or Nickname', 'Robin');
      await press('Continue');
      await write('Your Email', 'robin@example.com');
      await press('Confirm Email');
      await see('Check your email');

      const [mail] = await askSandbox<{ link: string }[]>(sandbox, '/sandbox/mail');
      emit('url', { url: sandboxLink(mail?.link ?? '', platform) });
      await press('Allow notifications');
      await write('Phone Number', '(512) 555-0123');
      await press('Continue');
      await arrive('tabView');
    },
  },

  'opens every screen before signing in': {
    async walk() {
      await see(/^Feel better/);
      await openAll();
    },
  },

  'opens every screen after signing in': {
    member: 'alex',
    async walk() {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      await openAll(['EnterNameScreen', 'PendingConnectionScreen']);
    },
  },

  'gives screen readers what they speak of': {
    member: 'alex',
    async walk({ platform, asked }) {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      await listen(platform);

      loseNetwork();
      const offline = 'No Internet Connection';
      await find('Its live text', ({ props, ...node }) =>
        platform === 'ios'
          ? asked.includes(offline)
          : props.accessibilityLiveRegion === 'polite' && isCalled({ props, ...node }, offline),
      );
    },
  },

  'uses the device': {
    member: 'alex',
    async walk({ platform, asked }) {
      await see('You Have New Pending Connections');

      await open('Support');
      await press('Call us');
      await press('Write email');
      if (!/tel:.*mailto:/.test(String(asked))) throw new Error(`The device was asked for ${asked}`);

      await open('ProfileImageScreen');
      await press('Update profile picture');
      await press('Select from gallery');
      await see(/Here is how we’ll see you/);

      await open('SignupNotificationsScreen');
      await press('Allow notifications');
      await see(/Let’s keep in touch/);

      await open('EnterDateOfBirthScreen');
      await press('Date of Birth');
      if (platform === 'ios') await press('Confirm');
      await press('Continue'); // it waits for a date
      await see(/resources where you live/);
    },
  },

  'talks with a chatbot': {
    member: 'alex',
    async walk({ platform, emit }) {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      await open('ChatBotActivity');
      await press(/All questions/);
      await press('Skip to next');
      const question = 'Let’s begin simply: what did you have for breakfast?';
      await see(question);
      if (platform === 'ios') await press('Back');
      else emit('hardwareBackPress');
      await press('Resume Chat');
      await write(question, 'Bread');
      await press('Continue');
      await see('How do you like your mornings?');
    },
  },

  'writes to a provider': {
    member: 'alex',
    async walk({ platform, emit }) {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      await open('chatContactList');
      await press(/Maya Okafor/);
      await see(/^Bring the list/);
      await write('Message Maya Okafor', 'Good morning');
      await press('Send');
      await see('Good morning');
      await see(/^Maya Okafor: /); // the answer, as screen readers say it
      await press('Send an Attachment');
      await press('Take a photo');
      await see(/I’ll have a good look at it/);
      if (platform === 'ios') await press('Back');
      else emit('hardwareBackPress');
      await arrive('tabView');
    },
  },

  'books an appointment': {
    member: 'sam',
    async walk() {
      await arrive('tabView');
      await chooseTherapy();
      await press('Confirm Appointment');
      await see('Appointment request sent');
      await press('Go to chat');
      await arrive('tabView');
    },
  },

  'keeps a video session': {
    member: 'alex',
    async walk({ emit }) {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      await open('TelehealthSessionV2Screen');
      await see('Welcome to Waiting Room');
      const sessionId = 'session-join';
      const connection = (connectionId: string) => ({ connectionId, data: 'Maya', creationTime: '' });
      const provider = { sessionId, streamId: 'maya', connectionId: 'maya', connection: connection('maya') };
      const happens = (event: string, data: object) => fire(`OpentokReactNative.${event}`, { sessionId, ...data });
      happens('onSessionConnected', { connection: connection('alex') });
      happens('onStreamCreated', provider);
      await see('Maya Okafor');
      await press('Microphone');
      emit('url', { url: 'orvanta://magiclink/worthless' });
      await see('This link doesn’t work any more.');
      await see('Maya Okafor');

      // The next attempt begins once the SDK has left the session.
      happens('onSessionDisconnected', {});
      await see('Connection lost.');
      await new Promise((resolve) => setTimeout(resolve, 7500));
      happens('onSessionConnected', { connection: connection('alex') });
      happens('onStreamCreated', provider);
      await press('End call');
      await press('End Session');
      await see('Rate your session');
    },
  },

  'comes back to a video session': {
    member: 'alex',
    async walk({ platform, emit }) {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      const sends = (what: string) => until(`That the member sends ${what}`, () => sentVideo() === what || undefined);
      const sessionId = 'session-join';
      const connection = { connectionId: 'maya', data: 'Maya', creationTime: '' };
      const happens = (event: string, data: object) => fire(`OpentokReactNative.${event}`, { sessionId, ...data });
      await open('TelehealthSessionV2Screen');
      await until('The own camera', () => isStanding() || undefined);
      happens('onSessionConnected', { connection: { ...connection, connectionId: 'alex' } });
      await sends('picture and sound');

      for (const isInSession of [false, true]) {
        if (isInSession) {
          happens('onStreamCreated', { streamId: 'maya', connectionId: 'maya', connection });
          await until('The picture of Maya', () => isStanding('maya') || undefined);
        }
        await open('LiveChatWindow');
        await see(/^Bring the list/);
        await sends('nothing');
        if (platform === 'ios') await press('Back');
        else emit('hardwareBackPress');
        await sends('picture and sound');
        emit('appStateDidChange', { app_state: 'background' });
        await sends(platform === 'ios' ? 'sound' : 'nothing');
        emit('appStateDidChange', { app_state: 'active' });
        await sends('picture and sound');
      }
      await until('The picture of Maya', () => isStanding('maya') || undefined);

      // Android's half of the SDK says nothing of that.
      if (platform === 'ios') happens('onSessionReconnecting', {});
      else loseNetwork();
      await see('Connection lost.');
      await see('Connecting your camera');
    },
  },

  'joins the call of a group': {
    member: 'alex',
    async walk() {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      await open('GroupCallScreen');
      await see('You');
      const sessionId = 'call-sober-sundays-group';
      const connection = (connectionId: string) => ({ connectionId, data: 'Rosa', creationTime: '' });
      const stream = { sessionId, streamId: 'rosa', connectionId: 'rosa', connection: connection('rosa') };
      const happens = (event: string, data: object) => fire(`OpentokReactNative.${event}`, { sessionId, ...data });
      happens('onSessionConnected', { connection: connection('alex') });
      await see('Waiting for others to join');
      happens('onStreamCreated', stream);
      await see('Rosa');
      await press('End call');
      await see('Thanks for participating in the Sober Sundays');
    },
  },

  'is asked once about pushes, and keeps no pictures and web pages and gets no pushes after a sign-out': {
    member: 'sam',
    withServices: true,
    async walk({ asked, platform }) {
      await arrive('tabView');
      await until('The beginning of the pushes', () => asked.includes('pushes') || undefined);
      const questions = asked.filter((what) => what === 'may we notify you?').length;
      if (questions !== 1) throw new Error(`The member was asked ${questions} times`);
      await open('SettingsScreen');
      await press('Log Out');
      const deeds = ['clear the pictures', 'clear the picked pictures'];
      if (platform === 'android') deeds.push('clear the web pages');
      for (const deed of deeds) await until(deed, () => asked.includes(deed) || undefined);
      await until('The end of the pushes', () => asked.includes('no more pushes') || undefined);
      await until(
        'Its report',
        () => traffic.some((line) => /^200 DELETE .*removePlayer\/push-id/.test(line)) || undefined,
      );
    },
  },

  'tells the bug reporter nothing of the member': {
    member: 'alex',
    withServices: true,
    async walk() {
      await see('You Have New Pending Connections');
      await press('Continue');
      await arrive('tabView');
      const session = await until("The chat session's answer", () =>
        told.find((call) => /networkLog.*sendbird\/session/.test(call)),
      );
      if (SANDBOX_TOKEN.test(session)) throw new Error(`The bug reporter got a token: ${session.slice(0, 250)}`);
      const content = told.find((call) => /networkLog.*Grace Whitfield/.test(call));
      if (content) throw new Error(`The bug reporter got contents: ${content.slice(0, 250)}`);
    },
  },
};

const SANDBOX_TOKEN = /eyJ\w{20}/;
const SIGNS_OUT = 'EmergencyServiceScreen';

/** Some lead on to the tabs where a member has nothing left to answer. */
async function openAll(leadOn: string[] = []) {
  // The tabs and what leads there come first: later a call or a rating lies beneath, and the way leads back to that. The
  // one that signs out comes last: what others ask for meanwhile gets no answer.
  const rank = (name: string) => Number(name === SIGNS_OUT) - Number([...leadOn, 'tabView'].includes(name));
  const names = [...screenNames()].sort((one, other) => rank(one) - rank(other));
  if (names.length < 10) throw new Error(`Only these screens are there: ${names}`);
  const closed = [];
  for (const name of names) {
    const shown = await open(name);
    if (faults.length > 0) throw new Error(`${name} has a fault: the screens after it were not tried`);
    if (leadOn.includes(name)) await arrive('tabView');
    else if (shown !== name) closed.push(`${name}→${shown}`);
  }
  if (closed.length > 0) throw new Error(`These do not open: ${closed}`);
}

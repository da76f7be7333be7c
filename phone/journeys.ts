// What a member does on the phone. Each journey begins with the app's start.
import { faults } from './faults.ts';
import { arrive, choose, open, press, screenNames, see, until, write } from './hand.ts';
import { fire } from './native/modules.ts';
import { askSandbox, type Sandbox, sandboxLink } from './native/network.ts';
import { told } from './native/olderModules.ts';
import type { Device } from './native/reactNative.ts';

export interface Journey {
  /** Opens the app by a sign-in link. */
  member?: string;
  /** In a build for a real environment, which has the outside services' libraries. */
  withServices?: true;
  walk(device: Device, sandbox: Sandbox): Promise<void>;
}

export const journeys: Record<string, Journey> = {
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
      await open('SelectServiceTypeScreen');
      await press(/Therapy/);
      await press(/^Individual therapy/);
      await press('Schedule');
      await press(/^Maya Okafor/);
      await press('Select provider');
      await press(/ to \d\d:/, 0);
      await press('Next');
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

  'tells the bug reporter no token': {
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
    },
  },
};

const SANDBOX_TOKEN = /eyJ\w{20}/;
const SIGNS_OUT = 'EmergencyServiceScreen';

/** Some lead on to the tabs where a member has nothing left to answer. */
async function openAll(leadOn: string[] = []) {
  // The one that signs out comes last: what others ask for meanwhile gets no answer.
  const names = [...screenNames()].sort((one, other) => Number(one === SIGNS_OUT) - Number(other === SIGNS_OUT));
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

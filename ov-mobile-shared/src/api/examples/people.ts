import type { ConnectionType, Id, Key, ProviderProfile } from '../records.ts';

/** Somebody of the example service. Others know him by this id, whatever the field is called. */
export interface Person {
  id: Id;
  name: string;
  type: ConnectionType;
  picture: Key | null;
  designation?: string;
}
export interface Provider extends Person {
  type: 'PRACTITIONER' | 'MATCH_MAKER';
  designation: 'Therapist' | 'Prescriber' | 'Coach' | 'Social Worker';
  specialities: string[];
  approach: string;
  bio: string;
  /** Null: everywhere. */
  operatingStates: string[] | null;
  profile: ProviderProfile['providerProfile'];
}

/** The members that the local back end knows from the start. */
export const demoMembers = ['alex', 'sam', 'nora', 'bo'] as const;

const pictureOf = (id: Id): Key => `people/${id}.png`;

/** Everybody who can be booked. The first has many reviews, the last none. */
export const providers = [
  {
    id: 'maya-okafor',
    name: 'Maya Okafor',
    type: 'PRACTITIONER',
    designation: 'Therapist',
    picture: pictureOf('maya-okafor'),
    specialities: ['Anxiety', 'Addiction recovery', 'Sleep', 'Self-esteem'],
    approach: 'Cognitive behavioral therapy, one small experiment at a time',
    bio: 'I help people who have been strong for too long. We start with what your days look like now, find the one thing that would make them lighter, and build from there. You set the pace.',
    operatingStates: null,
    profile: {
      credentials: ['Licensed Clinical Psychologist', 'PhD in Clinical Psychology'],
      certifications: ['Cognitive Behavioral Therapy', 'Motivational Interviewing'],
      backstory:
        'I grew up above my parents’ tailor shop. People came with a torn coat and stayed for an hour, and I learned early that most repairs begin with listening.',
      training: 'Four years in a community recovery center, then six in my own practice.',
      philosophy: 'Nobody has to be fixed. We look for what already works, and do more of it.',
      providerImages: ['people/maya-okafor.png', 'covers/reading-by-the-window.png'],
      employmentName: ['Clinical Psychologist', 'Counselor'],
      employmentPlace: ['Riverside Recovery Center', 'Elm Street Practice'],
      employmentImage: 'covers/riverside-house.png',
      employmentStartDate: '2014-09-01',
      employmentEndDate: '2024-06-30',
      educationName: ['PhD in Clinical Psychology', 'BA in Psychology'],
      educationPlace: ['Lakeview University', 'Northfield College'],
      educationImage: 'covers/books.png',
      educationStartDate: '2004-09-01',
      educationEndDate: '2013-06-30',
      educationDescription: 'My thesis was about sleep in the first year of recovery.',
      affiliationName: ['Member', 'Supervisor'],
      affiliationPlace: ['Society for Everyday Recovery', 'Lakeview Counseling Network'],
      affiliationImage: 'covers/hands.png',
    },
  },
  {
    id: 'daniel-reyes',
    name: 'Daniel Reyes',
    type: 'PRACTITIONER',
    designation: 'Prescriber',
    picture: pictureOf('daniel-reyes'),
    specialities: ['Medication', 'Depression', 'Addiction recovery'],
    approach: 'As much medication as needed, as little as possible',
    bio: 'I take time to explain what a medication does, what it does not, and how we notice that it works. Bring every question, the small ones too.',
    operatingStates: ['New York', 'New Jersey', 'Connecticut'],
    profile: { credentials: ['Psychiatric Nurse Practitioner'], training: 'Ten years on a day ward.' },
  },
  {
    id: 'ines-laurent',
    name: 'Ines Laurent',
    type: 'PRACTITIONER',
    designation: 'Coach',
    picture: pictureOf('ines-laurent'),
    specialities: ['Habits', 'Work and stress', 'Sleep'],
    approach: 'Short sessions, clear next steps',
    bio: 'We plan the week ahead so that the hard parts have less room. Between our sessions I am a message away.',
    operatingStates: null,
    profile: {
      philosophy: 'A plan that survives a bad day is a good plan.',
      providerImages: ['samples/hello.mp4', 'people/ines-laurent.png'],
    },
  },
  {
    id: 'tomasz-nowak',
    name: 'Tomasz Nowak',
    type: 'PRACTITIONER',
    designation: 'Social Worker',
    picture: null,
    specialities: ['Housing', 'Family', 'Work and stress'],
    approach: 'Practical help first',
    bio: 'Letters, forms, offices: I go through them with you, one after the other.',
    operatingStates: null,
    profile: null,
  },
  {
    id: 'priya-raman',
    name: 'Priya Raman',
    type: 'PRACTITIONER',
    designation: 'Therapist',
    picture: pictureOf('priya-raman'),
    specialities: ['Grief', 'Trauma', 'Family'],
    approach: 'Talking, and room for silence',
    bio: 'Grief has no timetable. I keep you company while you find out what comes next.',
    operatingStates: ['Texas', 'New Mexico'],
    profile: { credentials: ['Licensed Marriage and Family Therapist'] },
  },
  {
    id: 'leila-haddad',
    name: 'Leila Haddad',
    type: 'MATCH_MAKER',
    designation: 'Social Worker',
    picture: pictureOf('leila-haddad'),
    specialities: ['Getting started', 'Insurance', 'Finding a provider'],
    approach: 'I listen first, then I introduce you',
    bio: 'Tell me what you are looking for, and I find the person who fits. If it is not right, we look again.',
    operatingStates: null,
    profile: {
      backstory: 'When I moved here I knew nobody, and a neighbor introduced me to half the street.',
      training: 'Social work, and ten years at a helpline.',
      philosophy: 'The right person matters more than the right method.',
      providerImages: ['people/leila-haddad.png', 'samples/hello.mp4', 'covers/talk.png'],
    },
  },
  {
    id: 'owen-carter',
    name: 'Owen Carter',
    type: 'MATCH_MAKER',
    designation: 'Coach',
    picture: pictureOf('owen-carter'),
    specialities: ['Getting started', 'Groups'],
    approach: 'No question is too small',
    bio: 'I have been a member myself. I know how long the first message can take.',
    operatingStates: null,
    profile: null,
  },
  {
    id: 'grace-whitfield',
    name: 'Grace Whitfield',
    type: 'PRACTITIONER',
    designation: 'Therapist',
    picture: pictureOf('grace-whitfield'),
    specialities: ['Anxiety', 'Relationships'],
    approach: 'Warm and direct',
    bio: 'New here, after twelve years at a women’s health center. I work with couples too.',
    operatingStates: null,
    profile: { credentials: ['Licensed Clinical Social Worker'] },
  },
] as const satisfies Provider[];

const person = (id: Id, name: string, type: ConnectionType = 'PATIENT', designation?: string): Person => ({
  id,
  name,
  type,
  picture: pictureOf(id),
  ...(designation && { designation }),
});

export const staff = [
  person('ruth-alvarez', 'Ruth Alvarez', 'CARE_NAVIGATOR', 'Care Navigator'),
  person('helen-brandt', 'Helen Brandt', 'ADMIN', 'Member Support'),
  person('marcus-lee', 'Marcus Lee', 'BILLING_SUPPORT', 'Billing Support'),
];

/** The members who can sign in, as others see them. */
export const demoPeople = [
  person('alex', 'Alex'),
  person('sam', 'Sam'),
  person('nora', 'Nora'),
  { ...person('bo', 'Bo'), picture: null },
];

/** Other members, by their nicknames. */
export const peers = [
  person('jonah', 'Jonah'),
  person('rosa', 'Rosa'),
  person('mei-lin', 'Mei Lin'),
  person('amara', 'Amara'),
  person('theo', 'Theo'),
  person('hannah', 'Hannah'),
  person('kwame', 'Kwame'),
  person('lucia', 'Lucia'),
];

/** People from earlier days, whose chats are put away. */
export const oldContacts = [
  person('eleanor-price', 'Eleanor Price', 'PRACTITIONER', 'Therapist'),
  person('victor-han', 'Victor Han', 'PRACTITIONER', 'Coach'),
  person('ada', 'Ada'),
  person('milo', 'Milo'),
  person('june', 'June'),
  person('farid', 'Farid'),
  person('sofia', 'Sofia'),
  person('gus', 'Gus'),
  person('ivy', 'Ivy'),
  person('noor', 'Noor'),
  person('walt', 'Walt'),
];

/** People the demo members are not connected with now. */
export const strangers = [
  person('carla-moss', 'Carla Moss', 'PRACTITIONER', 'Therapist'),
  person('ben', 'Ben'),
  person('peter', 'Peter'),
  person('zoe', 'Zoe'),
  person('dara', 'Dara'),
];

/** Groups by their channel; the last one exists no more. */
export const groupIds = {
  soberSundays: 'group-sober-sundays',
  quietCourage: 'group-quiet-courage',
  eveningWalkers: 'group-evening-walkers',
  newParents: 'group-new-parents',
  bookAndTea: 'group-book-and-tea',
  familyCircle: 'group-family-circle',
  deleted: 'group-winter-swimmers',
} as const;

/** Chatbots by the id of the member's connection with them. */
export const chatbotIds = {
  mascot: 'bot-orvanta',
  allQuestions: 'bot-all-questions',
  sleepCheck: 'bot-sleep-check',
  longTalk: 'bot-long-talk',
  moodDiary: 'bot-mood-diary',
  breathing: 'bot-breathing',
  copingSkills: 'bot-coping-skills',
  missingArticle: 'bot-missing-article',
} as const;
export const chatbotNames: Record<(typeof chatbotIds)[keyof typeof chatbotIds], string> = {
  'bot-orvanta': 'Orvanta ChatBot',
  'bot-all-questions': 'All questions',
  'bot-sleep-check': 'Sleep check',
  'bot-long-talk': 'Long talk',
  'bot-mood-diary': 'Mood diary',
  'bot-breathing': 'Breathing',
  'bot-coping-skills': 'Coping skills',
  'bot-missing-article': 'Missing article',
};

const everybody: Person[] = [...demoPeople, ...providers, ...staff, ...peers, ...oldContacts, ...strangers];
export const findPerson = (id: Id): Person | undefined => everybody.find((one) => one.id === id);
/** For those who are surely there. */
export function personById(id: Id): Person {
  const found = findPerson(id);
  if (!found) throw new Error(`Nobody is called ${id}`);
  return found;
}

/** The channel in which two people write to each other. */
export const channelOf = (one: Id, other: Id): Id => `chat-${[one, other].sort().join('-')}`;
export const careTeamChannel = (memberId: Id): Id => `careteam-${memberId}`;

/*
 * Holds the title and text that stand in for an empty roster, one pair for each kind of list. The
 * roster looks its pair up by filter type and passes it on to EmptyState.
 */
import { GET_SUPPORT_EMAIL } from '../../constants/services';

/**
 * Has to stand above noChats and texts, which build it into their strings as the module loads.
 */
const writeUs = `If you don’t think this is right, you can let us know by emailing ${GET_SUPPORT_EMAIL} and we’ll check it out for you.`;
/**
 * Shared by BOTS and ACTIVE, which differ in their titles only.
 */
const noChats = `You do not have any chats available right now. ${writeUs}`;

/** What a roster without chats says, by the kind of its list. */
const texts = {
  ALL: {
    title: 'You Have No Archived Conversations',
    text: `You do not have any archived conversations right now. ${writeUs}`,
  },
  MEMBERS: {
    title: 'You Have No Chats with Members',
    text: 'You don’t have any active chats with members right now. Members are other people like yourself using the Orvanta app. If you know someone you’d like to communicate with in Orvanta, you can invite them in the Connections section.',
  },
  PROVIDERS: {
    title: 'You Have No Chats With Providers',
    text: 'You don’t have any active chats with providers right now. Providers are the doctors, nurses, and therapists you can speak with to help you reach your goals. You can connect directly with your providers or through your matchmaker.',
  },
  BOTS: { title: 'You Have No Active ChatBots', text: noChats },
  ACTIVE: { title: 'You Have No Chats Right Now', text: noChats },
};

/**
 * Taken from the keys of the table, so a new kind of list needs just a new entry there.
 */
export type FilterType = keyof typeof texts;
export const emptyTexts = (filterType: FilterType) => texts[filterType];

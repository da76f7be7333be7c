import type { Appointment, Id, PathChoice, RewardEntry } from 'ov-mobile-shared/src/api/records.ts';

type OfMember<Facts> = { memberId: Id } & Facts;

/** What areas tell each other. Add what another area should hear of. */
export interface Happenings {
  signedUp: OfMember<{ path?: PathChoice }>;
  /** A request was accepted, or a suggested connection. The other side needs a channel now. */
  connected: OfMember<{ connectionId: Id }>;
  /** Open appointments with that provider are off. */
  disconnected: OfMember<{ connectionId: Id }>;
  groupJoined: OfMember<{ channelUrl: Id }>;
  groupLeft: OfMember<{ channelUrl: Id }>;
  groupDeleted: { channelUrl: Id };
  articleCompleted: OfMember<{ entryId: Id }>;
  topicCompleted: OfMember<{ entryId: Id }>;
  chatbotStarted: OfMember<{ connectionId: Id; name: string }>;
  chatbotCompleted: OfMember<{ connectionId: Id; name: string }>;
  questionnaireCompleted: OfMember<{ dctId: Id; title: string; score: number; answers: Answer[] }>;
  appointmentBooked: OfMember<{ appointment: Appointment }>;
  appointmentCompleted: OfMember<{ appointment: Appointment }>;
  /** A checked reward: dollars go to the wallet, a "KELVO" one takes its tokens. */
  rewarded: OfMember<{ reward: RewardEntry & { rewardAmount: number } }>;
  accountDeleted: OfMember<object>;
}
interface Answer {
  question: string;
  answer: string;
}

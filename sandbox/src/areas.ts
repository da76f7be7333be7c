import { makeAppointmentsState } from './appointments/state.ts';
import { makeBillingState } from './billing/state.ts';
import { makeChatState } from './chat/state.ts';
import { makeChatbotsState } from './chatbots/state.ts';
import type { Areas } from './core/world.ts';
import { makeKelvoState } from './kelvo/state.ts';
import { makeMembersState } from './members/state.ts';

export const areas: Areas = {
  members: makeMembersState,
  appointments: makeAppointmentsState,
  billing: makeBillingState,
  chat: makeChatState,
  chatbots: makeChatbotsState,
  kelvo: makeKelvoState,
};

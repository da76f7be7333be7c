/*
 * Joins the handlers of all areas into the one table from which restRouter takes a function for
 * each endpoint name. Where two spreads hold the same name, the later one wins, and the names
 * written out at the end win over them all.
 */
import { appointmentsHandlers } from './appointments/handlers.ts';
import { billingHandlers } from './billing/handlers.ts';
import { chatHandlers } from './chat/handlers.ts';
import { chatbotsHandlers } from './chatbots/handlers.ts';
import type { Handlers } from './core/handlers.ts';
import { kelvoHandlers } from './kelvo/handlers.ts';
import { mediaHandlers } from './media/handlers.ts';
import { membersHandlers } from './members/handlers.ts';

/**
 * An empty record, since undefined has no form in JSON.
 */
const nothing = () => ({});

/** One handler for each name of the endpoint table. */
export const handlers: Handlers = {
  ...membersHandlers,
  ...appointmentsHandlers,
  ...billingHandlers,
  ...kelvoHandlers,
  ...mediaHandlers,
  ...chatHandlers,
  ...chatbotsHandlers,

  // The app sends none of these.
  CHANGE_PASSWORD: nothing,
  PATIENT_DCT: nothing,
  PATIENT_AVATARS: nothing,
  REFRESH_DIRECTLINE_TOKEN: nothing,
  SEND_ATTACHMENT: nothing,
  UPDATE_GROUP: nothing,
  GET_CONVERSATION_ID: nothing,
  INITIATE_VIDEO_CHAT: nothing,
  GET_PATIENT_SUBSCRIPTIONS_PACKAGE_HISTORY: nothing,
  CREATE_PATIENT_INSURANCE_PROFILE: nothing,
  DIRECT_LINE: nothing,
};

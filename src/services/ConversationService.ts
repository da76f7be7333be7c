import type { Body } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { request } from './request';

/** Chatbots, the channels and files of live chats, and the Kelvo programme. */
export const ConversationService = {
  getChatToken: (contactId: Id) => request(ApiEndpoints.GET_CHAT_TOKEN, { body: { contactId } }),

  getConversationHistory: (contactId: Id, skip: number) =>
    request(ApiEndpoints.GET_CHAT_BOT_HISTORY, { queryParams: { contactId, skip } }),

  getNextContentBlock: (body: Body<'GET_NEXT_CONTENT_BLOCK'>) => request(ApiEndpoints.GET_NEXT_CONTENT_BLOCK, { body }),

  processFullPageResponse: (body: Body<'PROCESS_FULL_PAGE_RESPONSE'>) =>
    request(ApiEndpoints.PROCESS_FULL_PAGE_RESPONSE, { body }),

  refreshDirectLineToken: () => request(ApiEndpoints.REFRESH_DIRECTLINE_TOKEN, { body: {} }),

  getChannelUrl: (connectionId: Id) => request(ApiEndpoints.GET_CHANNEL_URL, { pathParams: { connectionId } }),

  getConversations: () => request(ApiEndpoints.CONVERSATION_LIST),

  selfAssignConversation: (conversationId: Id, organizationId?: Id) =>
    request(ApiEndpoints.SELF_ASSIGN_CONVERSATION, { body: { conversationId, organizationId } }),

  getConversationProgress: (connectionId: Id) =>
    request(ApiEndpoints.GET_CONVERSATION_PROGRESS, { pathParams: { connectionId } }),

  restartChatbot: (connectionId: Id) => request(ApiEndpoints.RESTART_CHATBOT, { pathParams: { connectionId } }),

  getKelvoType: (kelvoTypeId: Id) => request(ApiEndpoints.GET_KELVO_TYPE, { queryParams: { kelvoTypeId } }),

  getKelvoTypesList: () => request(ApiEndpoints.GET_KELVO_TYPES_LIST),

  createKelvoOnBoardingContext: () => request(ApiEndpoints.CREATE_KELVO_ON_BOARDING_CONTEXT),

  updateKelvoOnBoardingContext: (body: Body<'UPDATE_KELVO_ON_BOARDING_CONTEXT'>) =>
    request(ApiEndpoints.UPDATE_KELVO_ON_BOARDING_CONTEXT, { body }),

  getKelvoOnBoardingContext: () => request(ApiEndpoints.GET_KELVO_ON_BOARDING_CONTEXT),

  updateKelvoContext: (body: Body<'UPDATE_KELVO_CONTEXT'>) => request(ApiEndpoints.UPDATE_KELVO_CONTEXT, { body }),

  getKelvoContext: () => request(ApiEndpoints.GET_KELVO_CONTEXT),

  checkInActivity: (body: Body<'CHECK_IN_ACTIVITY'>) => request(ApiEndpoints.CHECK_IN_ACTIVITY, { body }),

  createSundayCheckIn: () => request(ApiEndpoints.CREATE_SUNDAY_CHECKIN),

  updateSundayCheckIn: (body: Body<'UPDATE_SUNDAY_CHECKIN'>) => request(ApiEndpoints.UPDATE_SUNDAY_CHECKIN, { body }),

  /** Without an id: this week's. */
  getSundayCheckIn: (id?: Id | null) =>
    request(ApiEndpoints.GET_SUNDAY_CHECKIN, { queryParams: id ? { id } : undefined }),

  scheduleActivity: (body: Body<'SCHEDULE_ACTIVITY'>) => request(ApiEndpoints.SCHEDULE_ACTIVITY, { body }),

  getSundayCheckIns: () => request(ApiEndpoints.GET_SUNDAY_CHECKINS),

  getSignedUrl: (body: Body<'AWS_SIGNEDURL'>) => request(ApiEndpoints.AWS_SIGNEDURL, { body }),
};

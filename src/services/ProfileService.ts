/*
 * Wraps the back-end calls around a member's profile and the people, content and groups tied to
 * it. Each method picks an endpoint constant, sorts its arguments into path, query and body, and
 * returns what `request` gives; allowProviderAccess alone may finish without a call. Many argument
 * types are taken from the API contract by endpoint name, so a change there shows up here as a
 * type error or passes straight through. Nothing is cached, so callers keep what they need from a
 * reply.
 */
import type { Body, Payload, Query } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Id } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import { request } from './request';

/** The member's profile, and all that is kept with it: connections, learning, groups, activity, files. */
export const ProfileService = {
  getProfile: () => request(ApiEndpoints.GET_PROFILE),

  // Packed just like updateProfile, as multipart under the key 'profile'; a change to how the
  // profile is sent belongs in both.
  patientOnBoarding: (body: Body<'PATIENT_ON_BOARDING'>) =>
    request(ApiEndpoints.PATIENT_ON_BOARDING, { body, isMultipart: true, formDataKey: 'profile' }),

  updateProfile: (body: Body<'UPDATE_PROFILE'>) =>
    request(ApiEndpoints.UPDATE_PROFILE, { body, isMultipart: true, formDataKey: 'profile' }),

  /** Null: the member decides later, and nothing is sent. */
  async allowProviderAccess(
    providerId: Id,
    allowed: boolean | null,
  ): Promise<Reply<Payload<'ALLOW_PROVIDER_ACCESS'>> | undefined> {
    // Compared with null and not tested for truth, because false is an answer too: it has to reach
    // the back end as a refusal.
    if (allowed !== null)
      return request(ApiEndpoints.ALLOW_PROVIDER_ACCESS, { pathParams: { providerId }, queryParams: { allowed } });
    // The method then resolves to undefined, which tells a caller that no request was made, as
    // opposed to a reply that reports an error.
    console.log('Patient has chosen later option. Not updating provider access');
  },

  // Passes an empty body instead of none, as connectWithUser does; the provider is named by the
  // path alone.
  disconnectProvider: (providerId: Id) =>
    request(ApiEndpoints.DISCONNECT_PROVIDER, { pathParams: { providerId }, body: {} }),

  /** `userId` is the connection's id. */
  getSpecificConnection: (userId: Id, channelUrl?: Id | null) =>
    request(ApiEndpoints.GET_SPECIFIC_CONNECTION, {
      pathParams: { userId },
      queryParams: channelUrl ? { channelUrl } : undefined,
    }),

  getPatientDCT: () => request(ApiEndpoints.PATIENT_DCT),

  // The endpoint behind this goes by another name, PATIENT_AVATARS, which is the one to look for
  // when tracing the call.
  getPatientTags: () => request(ApiEndpoints.PATIENT_AVATARS),

  checkPatientOnboardingStatus: () => request(ApiEndpoints.CHECK_PATIENT_ONBOARDING_STATUS),

  getAllowedProviders: () => request(ApiEndpoints.GET_ALLOWED_PROVIDERS),

  searchProviderByCode: (code: string) => request(ApiEndpoints.SEARCH_PROVIDER_BY_CODE, { queryParams: { code } }),

  getProviderProfile: (providerId: Id) => request(ApiEndpoints.GET_PROVIDER_PROFILE, { pathParams: { providerId } }),

  saveRewards: (body: Body<'SAVE_REWARDS_PROFILE'>) => request(ApiEndpoints.SAVE_REWARDS_PROFILE, { body }),

  inviteMember: (body: Body<'INVITE_MEMBER'>) => request(ApiEndpoints.INVITE_MEMBER, { body }),

  inviteProvider: (body: Body<'INVITE_PROVIDER'>) => request(ApiEndpoints.INVITE_PROVIDER, { body }),

  getConnections: () => request(ApiEndpoints.GET_CONNECTIONS),

  getCareTeam: (memberId: Id) => request(ApiEndpoints.GET_CARE_TEAM, { pathParams: { memberId } }),

  // The query object is passed on whole, so a filter added to the contract needs no change here.
  getConnectionsV2: (queryParams: Query<'GET_CONNECTIONSV2'>) =>
    request(ApiEndpoints.GET_CONNECTIONSV2, { queryParams }),

  getMarkedEducationalContent: (type: Query<'GET_MARKED_EDUCATIONAL_CONTENT'>['type']) =>
    request(ApiEndpoints.GET_MARKED_EDUCATIONAL_CONTENT, { queryParams: { type } }),

  // `topic` has no default: a caller without one must pass null, and that null is handed on in the
  // query.
  markAsCompletedEducationalContent: (slug: Id, topic: Id | null) =>
    request(ApiEndpoints.MARK_AS_COMPLETE_EDUCATIONAL_CONTENT, { pathParams: { slug }, queryParams: { topic } }),

  // Content is named by `entryId` here but by `slug` in the bookmark and completion calls. Both
  // have the type Id, so the compiler does not notice when one is passed for the other.
  topicCompleted: (entryId: Id) => request(ApiEndpoints.TOPIC_COMPLETED, { pathParams: { entryId } }),

  educationViewed: (entryId: Id) => request(ApiEndpoints.EDUCATION_VIEWED, { pathParams: { entryId } }),

  bookMarkEducationalContent: (slug: Id, mark: boolean) =>
    request(ApiEndpoints.BOOKMARK_EDUCATIONAL_CONTENT, { pathParams: { slug }, queryParams: { mark } }),

  connectWithUser: (userId: Id) => request(ApiEndpoints.CONNECT, { pathParams: { userId }, body: {} }),

  getPendingConnections: () => request(ApiEndpoints.PENDING_CONNECTIONS),

  processPendingConnections: (body: Body<'PROCESS_PENDING_CONNECTIONS'>) =>
    request(ApiEndpoints.PROCESS_PENDING_CONNECTIONS, { body }),

  // Called with the user alone, it asks for page 0 with 3 entries. Keep `pageSize` the same from
  // page to page, or entries are skipped or come twice.
  getUserActivity: (userId: Id, pageNumber = 0, pageSize = 3) =>
    request(ApiEndpoints.USER_ACTIVITY, { pathParams: { userId }, queryParams: { pageNumber, pageSize } }),

  getAllMatchMakers: () => request(ApiEndpoints.ALL_MATCH_MAKERS),

  getContentAssignedToMe: (pageNumber = 0, pageSize = 3) =>
    request(ApiEndpoints.GET_CONTENT_ASSIGNED_TO_ME, { queryParams: { pageNumber, pageSize } }),

  // `dctId` goes into the query here, while getOutcomeDetail puts it in the path.
  getDCTDetails: (userId: Id, dctId: Id, pageNumber = 0, pageSize = 3) =>
    request(ApiEndpoints.GET_DCT_REPORT_VIEW, {
      pathParams: { userId },
      queryParams: { dctId, pageNumber, pageSize },
    }),

  getOutcomeDetail: (contextId: Id, dctId: Id) =>
    request(ApiEndpoints.OUTCOME_DETAIL, { pathParams: { contextId, dctId } }),

  getAssignedSlugs: (connectionId: Id) => request(ApiEndpoints.GET_ASSIGNED_SLUGS, { pathParams: { connectionId } }),

  shareContentWithMember: (body: Body<'SHARE_CONTENT'>) => request(ApiEndpoints.SHARE_CONTENT, { body }),

  // The verdict travels in the query, false as well as true, and the body stays empty.
  captureEducationFeedback: (entryId: Id, helpful: boolean) =>
    request(ApiEndpoints.CAPTURE_EDUCATION_FEEDBACK, { pathParams: { entryId }, queryParams: { helpful }, body: {} }),

  createGroup: (body: Body<'CREATE_GROUP'>) =>
    request(ApiEndpoints.CREATE_GROUP, { body, isMultipart: true, formDataKey: 'group' }),

  addProfileElement: (body: Body<'ADD_PROFILE_ELEMENT'>) => request(ApiEndpoints.ADD_PROFILE_ELEMENT, { body }),

  getUsersSummary: (body: Body<'USERS_SUMMARY'>) => request(ApiEndpoints.USERS_SUMMARY, { body }),

  updateGroup: (body: Body<'UPDATE_GROUP'>) =>
    request(ApiEndpoints.UPDATE_GROUP, { body, isMultipart: true, formDataKey: 'group' }),

  addGroupMembers: (body: Body<'ADD_GROUP_MEMBERS'>) => request(ApiEndpoints.ADD_GROUP_MEMBERS, { body }),

  /** Members leave a group by their own id. */
  removeMember: (channelUrl: Id, userId: Id) =>
    request(ApiEndpoints.REMOVE_GROUP_MEMBER, { pathParams: { channelUrl, userId } }),

  deleteGroup: (channelUrl: Id) => request(ApiEndpoints.DELETE_GROUP, { pathParams: { channelUrl } }),

  getGroupDetails: (channelUrl: Id) => request(ApiEndpoints.GET_GROUP_DETAILS, { pathParams: { channelUrl } }),

  // The literal type admits only true, so asking for groups that are not public does not compile.
  getAllGroup: (userId: Id, isPublic: true) =>
    request(ApiEndpoints.GET_ALL_GROUP_DETAILS, { pathParams: { userId }, queryParams: { isPublic } }),

  // The flag changes its name on the way: a care team call sends `isDirectCall: true` and no
  // `isCareTeam`, while any other call sends `isCareTeam: false`.
  startOrJoinGroupCall: (channelUrl: Id, isCareTeam = false) =>
    request(ApiEndpoints.START_OR_JOIN_GROUP_CALL, {
      pathParams: { channelUrl },
      queryParams: isCareTeam ? { isDirectCall: true } : { isCareTeam: false },
    }),

  sendAttachment: (body: Body<'SEND_ATTACHMENT'>) =>
    request(ApiEndpoints.SEND_ATTACHMENT, { body, isMultipart: true, formDataKey: 'channel' }),

  joinPublicGroup: (channelUrl: Id) => request(ApiEndpoints.JOIN_PUBLIC_GROUP, { pathParams: { channelUrl } }),

  // The caller supplies the token, whereas the other methods here pass none to `request`.
  uploadImage: (body: Body<'UPLOAD_IMAGE'>, authToken: string) =>
    request(ApiEndpoints.UPLOAD_IMAGE, { body, isMultipart: true, formDataKey: 'file', authToken }),

  // The id goes out twice, in the path and in the body; the two have to stay the same.
  archiveConnection: (connectionId: Id) =>
    request(ApiEndpoints.ARCHIVE_CONNECTION, { pathParams: { connectionId }, body: { connectionId } }),

  addMultipleProfileElement: (body: Body<'ADD_MULTIPLE_PROFILE_ELEMENT'>) =>
    request(ApiEndpoints.ADD_MULTIPLE_PROFILE_ELEMENT, { body }),

  getDataElements: (body: Body<'GET_DATA_ELEMENTS'>) => request(ApiEndpoints.GET_DATA_ELEMENTS, { body }),

  saveMemberTimeZone: (body: Body<'SAVE_MEMBER_TIMEZONE'>) => request(ApiEndpoints.SAVE_MEMBER_TIMEZONE, { body }),

  updatePostOnboardingAttempt: (queryParams: Query<'UPDATE_POST_ON_BOARDING_ATTEMPT'>) =>
    request(ApiEndpoints.UPDATE_POST_ON_BOARDING_ATTEMPT, { queryParams }),

  // Sends the deletion at once and asks nothing, so the member's confirmation has to come before
  // this call.
  deleteUserAccount: (userId: Id) => request(ApiEndpoints.DELETE_USER_ACCOUNT, { pathParams: { userId } }),

  // The filters travel in the query; the body is there but empty.
  getAllProviders: (queryParams: Query<'FETCH_ALL_PROVIDERS'>) =>
    request(ApiEndpoints.FETCH_ALL_PROVIDERS, { queryParams, body: {} }),

  // Multipart like the other uploads, but without a `formDataKey`.
  s3Upload: (body: Body<'S3_UPLOAD'>) => request(ApiEndpoints.S3_UPLOAD, { body, isMultipart: true }),
};

import type { EndpointName } from './endpoints.ts';
import type {
  Answered,
  Appointment,
  ArriveForAppointmentResult,
  AuthTokenInfo,
  BillingProfile,
  Chatbot,
  ChatbotContentBlock,
  ChatbotHistoryItem,
  Connection,
  ConnectionLists,
  ConnectionPage,
  ContributionSubscription,
  CreateGroupRequest,
  Day,
  DctDetails,
  DirectoryProvider,
  EligibleProvider,
  FeedbackSummary,
  FileRef,
  GenericPayment,
  GroupDetails,
  GroupSummary,
  Id,
  InsurancePayer,
  InsuranceProfileNodeRequest,
  Iso,
  KelvoContext,
  KelvoOnBoardingContext,
  KelvoType,
  KelvoValueOption,
  Key,
  MagicLoginRequest,
  Money,
  NoShowRescheduleRequest,
  NotificationSettings,
  OutcomeDetail,
  PatientProfile,
  PaymentDetails,
  PaymentHistoryPage,
  PaymentTransaction,
  PendingConnection,
  PrePayment,
  ProfileElement,
  ProviderProfile,
  ProviderReview,
  ProviderSummary,
  RecurringSubscription,
  RewardEntry,
  SavedCard,
  Schedule,
  ServiceOffering,
  ServiceType,
  StoredProfileElement,
  SubscriptionPackage,
  SubscriptionStatus,
  SundayCheckIn,
  SystemConfig,
  UserActivity,
  UsersSummary,
  WalletTopUpRequest,
  WeekEntry,
} from './records.ts';

/** A reply whose content nobody reads: only a refusal counts. */
export type Ok = object;

type Paged = { pageNumber: number; pageSize: number };
type Invitation = { name: string; email: string; phoneNumber: string | null };
type AppointmentChange = { message: string; appointment: Appointment };

/** What `PATCH_APPOINTMENT` takes, by `action`. */
export type AppointmentPatch =
  | { action: 'ARRIVE_FOR_APPOINTMENT' | 'COMPLETE_APPOINTMENT' | 'NO_SHOW' }
  | { action: 'ACCEPT'; confirmAppointmentData: { paymentDetails: PaymentDetails | null } }
  | { action: 'REJECT'; cancelAppointmentReason: string | null }
  | {
      action: 'REQUEST_CHANGES';
      appointmentRequestDto: {
        serviceId: Id;
        startTime: Iso;
        primaryConcern?: string;
        paymentDetails?: PaymentDetails | PrePayment;
      };
    }
  | {
      action: 'ADD_MEMBER_FEEDBACK';
      memberFeedbackDto: {
        privateFeedback: null;
        publicComment: string | null;
        rating: number | null;
        sessionConnected: boolean | null;
        sessionWorks: boolean | null;
      };
    };

export type AppointmentRequest =
  | { providerId: Id; serviceId: Id; startTime: Iso; primaryConcern: string | null; paymentDetails?: PaymentDetails }
  | {
      participantId: Id;
      providerName: string;
      serviceId: Id;
      slot: { start: Iso; end: Iso };
      day: string | number;
      month: string | number;
      year: string | number;
      primaryConcern: string | null;
      timeZone: string;
      insuranceType: string | null;
      payee: string | null;
    };

/** What a chat message needs so that its stored file gets a readable address for a while. */
export interface SignableMessage {
  _id?: Id;
  fileMeta: { url: string } | null;
  prevMsg: object[];
}

/**
 * What each endpoint takes and gives. `query` and `body` stand only where something is sent; a refusal
 * (`ErrorReply`) can take the place of every reply.
 */
export interface Contract {
  // Sign-in
  MAGIC_LOGIN: { body: MagicLoginRequest; reply: { successMessage: string } };
  REFRESH_AUTH_TOKEN: { reply: AuthTokenInfo };
  SUICIDAL_CRITERIA: { reply: Ok };
  REGISTER_PLAYERID: { reply: Ok };
  REMOVE_PLAYERID: { reply: Ok };
  CHANGE_PASSWORD: { reply: Ok };
  GET_PATIENT_ON_BOARDING_GOALS: { reply: SystemConfig };
  GET_SENDBIRD_TOKEN: { reply: { token: string } };

  // The member
  GET_PROFILE: { reply: PatientProfile };
  UPDATE_PROFILE: {
    body: { profile: Partial<PatientProfile> & { isAppointmentFlow?: boolean }; file?: FileRef | null };
    reply: PatientProfile;
  };
  CHECK_PATIENT_ONBOARDING_STATUS: { reply: { OnboardingStatus: 'ONBOARDED_PARTIALLY' | 'ONBOARDED' } };
  PATIENT_ON_BOARDING: {
    body: {
      profile: {
        providerId: Id | null;
        phoneNumber?: string;
        profileImage?: Key | null;
        connectionSuggestion?: string[];
      };
      file?: FileRef | null;
    };
    reply: Ok;
  };
  UPDATE_POST_ON_BOARDING_ATTEMPT: { query: { postOnboardingAttempt: true }; reply: Ok };
  SAVE_MEMBER_TIMEZONE: { body: { timezoneId: string }; reply: Ok };
  PATIENT_DCT: { reply: Ok };
  PATIENT_AVATARS: { reply: Ok };
  REFRESH_DIRECTLINE_TOKEN: { reply: Ok };
  GET_ALLOWED_PROVIDERS: { reply: { allowedProviders: Id[]; deniedProviders: Id[] } };
  ALLOW_PROVIDER_ACCESS: { query: { allowed: boolean }; reply: Ok };
  GET_DATA_ELEMENTS: { body: { profileElementKeys: string[] }; reply: { profileElements: StoredProfileElement[] } };
  SAVE_REWARDS_PROFILE: { body: RewardEntry; reply: Ok };
  GET_NOTIFICATION_SETTINGS: { reply: NotificationSettings };
  UPDATE_NOTIFICATION_SETTINGS: { body: NotificationSettings; reply: Ok };
  UPLOAD_IMAGE: { body: { file: FileRef }; reply: { fileUrl: Key } };
  S3_UPLOAD: {
    body: { contentType: string; prefix: Key; file: FileRef };
    /** Chat reads `location`, the insurance card's photos read `key`. */
    reply: { response: { key: Key }; postResponse?: { location: string } | null };
  };
  SEND_ATTACHMENT: { body: { channel: object; file?: FileRef }; reply: Ok };
  GET_DCT_REPORT_VIEW: { query: Paged & { dctId: Id }; reply: DctDetails };
  OUTCOME_DETAIL: { reply: OutcomeDetail };

  // Connections and providers
  GET_CONNECTIONS: { reply: ConnectionLists };
  GET_CONNECTIONSV2: {
    query: Paged & { type: 'ACTIVE' | 'ARCHIVED' };
    reply: ConnectionPage;
  };
  GET_SPECIFIC_CONNECTION: { query: { channelUrl?: Id }; reply: Connection & { isActive: boolean } };
  PENDING_CONNECTIONS: { reply: PendingConnection[] };
  PROCESS_PENDING_CONNECTIONS: { body: { acceptedConnections: Id[]; rejectedConnections: Id[] }; reply: Ok };
  CONNECT: { reply: Ok };
  DISCONNECT_PROVIDER: { reply: Ok };
  ARCHIVE_CONNECTION: { body: { connectionId: Id }; reply: Ok };
  GET_CARE_TEAM: { reply: Connection[] };
  GET_PROVIDER_PROFILE: { reply: ProviderProfile };
  SEARCH_PROVIDER_BY_CODE: { query: { code: string }; reply: ProviderSummary };
  FETCH_ALL_PROVIDERS: {
    query: Paged & { searchQuery: string; orderBy: string; sortBy: string };
    reply: { providers: DirectoryProvider[] };
  };
  ALL_MATCH_MAKERS: { reply: ProviderSummary[] };
  INVITE_MEMBER: { body: Invitation & { stayConnected: boolean }; reply: { message: string } };
  INVITE_PROVIDER: { body: Invitation; reply: { message: string } };

  // Learning
  GET_MARKED_EDUCATIONAL_CONTENT: { query: { type: 'bookmarked' | 'completedSlug' }; reply: Id[] };
  BOOKMARK_EDUCATIONAL_CONTENT: { query: { mark: boolean }; reply: Ok };
  MARK_AS_COMPLETE_EDUCATIONAL_CONTENT: { query: { topic: Id | null }; reply: Ok };
  TOPIC_COMPLETED: { reply: Ok };
  EDUCATION_VIEWED: { reply: Ok };
  CAPTURE_EDUCATION_FEEDBACK: { query: { helpful: boolean }; reply: Ok };
  GET_CONTENT_ASSIGNED_TO_ME: {
    query: Paged;
    reply: {
      assignedContent: { contentSlug: Id; assigneeName: string; timeDifference: string }[];
      totalCount: number;
    };
  };
  GET_ASSIGNED_SLUGS: { reply: Id[] };
  SHARE_CONTENT: { body: { connectionId: Id; contentSlug: Id }; reply: Ok };

  // Groups
  GET_ALL_GROUP_DETAILS: { query: { isPublic: true }; reply: GroupSummary[] };
  GET_GROUP_DETAILS: { reply: GroupDetails };
  JOIN_PUBLIC_GROUP: { reply: Ok };
  REMOVE_GROUP_MEMBER: { reply: Ok };
  DELETE_GROUP: { reply: Ok };
  CREATE_GROUP: {
    body: CreateGroupRequest;
    reply: { channelUrl: Id; profilePicture: Key | null };
  };
  UPDATE_GROUP: { body: { group: object; file?: FileRef }; reply: Ok };
  ADD_GROUP_MEMBERS: { body: { channelUrl: Id; selectedConnections: Id[] }; reply: Ok };
  START_OR_JOIN_GROUP_CALL: {
    query: { isCareTeam?: false; isDirectCall?: true };
    reply: { sessionId: Id; sessionToken: string };
  };

  // Chatbots and chat
  GET_CHAT_TOKEN: { body: { contactId: Id }; reply: { patientId: Id; contactId: Id } };
  GET_CHAT_BOT_HISTORY: { query: { contactId: Id; skip: number }; reply: ChatbotHistoryItem[] };
  GET_NEXT_CONTENT_BLOCK: {
    body: { patientId: Id; contactId: Id; answers: string[] | null };
    reply: ChatbotContentBlock;
  };
  PROCESS_FULL_PAGE_RESPONSE: {
    body: { patientId: Id; contactId: Id; dctId: Id; answers: { cbId: Id; answers: (string | number)[] }[] };
    reply: ChatbotContentBlock;
  };
  GET_CONVERSATION_ID: { reply: Ok };
  INITIATE_VIDEO_CHAT: { reply: Ok };
  GET_CHANNEL_URL: { reply: { channelUrl: Id | null } };
  CONVERSATION_LIST: { reply: Chatbot[] };
  SELF_ASSIGN_CONVERSATION: { body: { conversationId: Id; organizationId?: Id }; reply: Ok };
  GET_CONVERSATION_PROGRESS: { reply: { contactId: Id; percentage: number; completed: boolean } };
  RESTART_CHATBOT: { reply: Ok };
  ADD_PROFILE_ELEMENT: { body: ProfileElement; reply: { message: string } };
  ADD_MULTIPLE_PROFILE_ELEMENT: { body: { profileElements: ProfileElement[] }; reply: Ok };

  // The Kelvo programme
  GET_KELVO_TYPES_LIST: { reply: KelvoType[] };
  GET_KELVO_TYPE: { query: { kelvoTypeId: Id }; reply: KelvoType };
  CREATE_KELVO_ON_BOARDING_CONTEXT: { reply: Ok };
  GET_KELVO_ON_BOARDING_CONTEXT: { reply: KelvoOnBoardingContext };
  UPDATE_KELVO_ON_BOARDING_CONTEXT: { body: KelvoOnBoardingContext; reply: Ok };
  GET_KELVO_CONTEXT: { reply: KelvoContext };
  UPDATE_KELVO_CONTEXT: { body: KelvoContext; reply: Ok };
  SCHEDULE_ACTIVITY: { body: { activity: KelvoValueOption; schedule: Schedule }; reply: Ok };
  CHECK_IN_ACTIVITY: { body: { activity: KelvoValueOption; checkIn: { questionAnswers: Answered[] } }; reply: Ok };
  CREATE_SUNDAY_CHECKIN: { reply: Ok };
  GET_SUNDAY_CHECKIN: { query: { id?: Id }; reply: SundayCheckIn };
  UPDATE_SUNDAY_CHECKIN: { body: SundayCheckIn; reply: Ok };
  GET_SUNDAY_CHECKINS: { reply: WeekEntry[] };

  // Appointments
  GET_ALL_APPOINTMENTS_V2: {
    query: { userId: Id; timezone: string; type: 'CURRENT' | 'PAST' | 'PENDING'; page: number; size: number };
    reply: { results: Appointment[]; total: number };
  };
  /** One id under two names, as the two forms of the request read different ones. */
  REQUEST_APPOINTMENT: { body: AppointmentRequest; reply: { id: Id; appointment: Appointment & { _id: Id } } };
  PATCH_APPOINTMENT: {
    body: AppointmentPatch;
    reply: ArriveForAppointmentResult | AppointmentChange | { message: string };
  };
  RESCCHDULE_NO_SHOW: {
    body: NoShowRescheduleRequest;
    reply: {
      message: string;
      appointment: Appointment & { service: { name: string; duration: number }; period: { start: Iso; end: Iso } };
    };
  };
  LIST_APPOINTMENT_ELIGIBLE_PROVIDERS: { reply: EligibleProvider[] };
  GET_FEEDBACK_SUMMARY: {
    reply: { feedbackSummary: FeedbackSummary };
  };
  GET_PROVIDER_REVIEWS: {
    query: Paged & { actor: Id };
    reply: { feedbackList: ProviderReview[]; currentPage: number; totalPages: number };
  };
  GET_PROVIDER_SERVICES: {
    query: { providerId?: Id; viewPrivate?: boolean; serviceType?: string };
    reply: ServiceOffering[];
  };
  GET_ALL_SERVICES: { reply: ServiceOffering[] };
  GET_ALL_SERVICE_TYPES: { reply: ServiceType[] };
  SEARCH_SCHEDULE_V2: {
    query: { providerId: Id; serviceId: Id; startDate: Day; endDate: Day };
    reply: { start: Iso; end: Iso }[];
  };
  ASSOCIATE_POST_PAYMENT: { body: PaymentDetails; reply: Ok };
  GET_PROGRESS_REPORT_APPOINTMENTS: {
    query: { startDate: Iso; endDate: Iso; patientId: Id };
    reply: Appointment[];
  };

  // Payments
  GET_CARDS_LIST: { reply: SavedCard[] };
  ADD_CARD: { body: { cardTokenId: Id }; reply: SavedCard };
  DELETE_CARD: { reply: Ok };
  GET_WALLET: { reply: { balance: Money; transactionHistory: PaymentTransaction[] } };
  TOPUP_WALLET: {
    body: WalletTopUpRequest;
    reply: { topupAmount: Money; previousBalance: Money; currentBalance: Money };
  };
  GET_PAYMENT_HISTORY: {
    query: { category?: string; from?: Day; to?: Day; pageNumber: number };
    reply: PaymentHistoryPage;
  };
  PAY_GENERIC_FROM_WALLET: { body: GenericPayment; reply: Ok };
  PAY_GENERIC_VIA_CARD: { body: GenericPayment; reply: { chargeId: Id } };
  PAY_FOR_APPOINTMENT_BY_CARD: { body: GenericPayment; reply: { chargeId: Id } };
  /** `cardTokenId` is the id of a saved card here, a fresh card token in `CHARGE_FOR_APPOINTMENT`. */
  APPOINTMENT_CHARGES: { body: { appointmentId: Id; cardTokenId: Id }; reply: { message: string } };
  CHARGE_FOR_APPOINTMENT: { body: { appointmentId: Id; cardTokenId: Id }; reply: { message: string } };
  PAY_FROM_WALLET: { body: { appointmentId: Id }; reply: { message: string } };
  GET_SUBSCRIPTION: { reply: ContributionSubscription };
  APP_SUBSCRIPTION_STATUS: { reply: SubscriptionStatus };
  APP_SUBSCRIPTION_PAYMENT: { body: { paymentToken: Id; amount: Money | string }; reply: Ok };
  CANCEL_SUBSCRIPTION: { reply: Ok };
  UPDATE_SUBSCRIPTION_STATUS: { reply: Ok };
  GET_SUBSCRIPTION_PACKAGE: { reply: { recurringSubscriptionPackage: SubscriptionPackage[] } };
  GET_PATIENT_SUBSCRIPTION_PACKAGES: { reply: RecurringSubscription };
  SUBSCRIBE_PACKAGE: { body: { paymentToken: Id; subscriptionPackageId?: Id }; reply: Ok };
  UPDATE_PATIENT_SUBSCRIPTION_PACKAGE: { reply: Ok };
  GET_PATIENT_SUBSCRIPTIONS_PACKAGE_HISTORY: { query: Paged & { orderBy: string }; reply: Ok };
  GET_PATIENT_INSURANCE_PROFILE: { reply: BillingProfile };
  CREATE_PATIENT_INSURANCE_PROFILE: { body: Partial<InsuranceProfileNodeRequest>; reply: Ok };

  // Reports, insurance records and the rest
  USERS_SUMMARY: {
    body: { memberIds: Id[]; providerIds: Id[] };
    reply: UsersSummary;
  };
  AWS_SIGNEDURL: { body: { messages: SignableMessage[] }; reply: SignableMessage[] };
  DELETE_USER_ACCOUNT: { reply: { message?: string; error?: string } };
  GET_INSURANCE_LIST_V2: { reply: { data: InsurancePayer[] } };
  CREATE_INSURANCE_PROFILE_NODE: { body: InsuranceProfileNodeRequest; reply: Ok };
  UPDATE_INSURANCE_PROFILE_NODE: { body: Omit<InsuranceProfileNodeRequest, 'currentInsurance'>; reply: Ok };
  GET_INSURANCE_PROFILE_NODE: { reply: InsuranceProfileNodeRequest };
  USER_ACTIVITY: { query: Paged; reply: UserActivity };
  DIRECT_LINE: { reply: Ok };
}

/** Names an endpoint of which the contract says nothing. */
type Complete<All extends Record<EndpointName, { reply: unknown }>> = All;
type Of<N extends EndpointName> = Complete<Contract>[N & keyof Contract];

/** The payload of an endpoint's successful reply. */
export type Payload<N extends EndpointName> = Of<N>['reply'];
/** The body that an endpoint takes, `undefined` where none is sent. */
export type Body<N extends EndpointName> = Of<N> extends { body: infer B } ? B : undefined;
/** The query that an endpoint takes, `undefined` where none is sent. */
export type Query<N extends EndpointName> = Of<N> extends { query: infer Q } ? Q : undefined;

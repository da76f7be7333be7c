import type { Payload } from './contract.ts';
import { ApiEndpoints, type Endpoint, type EndpointName } from './endpoints.ts';
import type { KelvoQuestion } from './records.ts';
import { isErrorReply } from './reply.ts';

/** `[]` stands for a list, with what its entries hold in it; a record names its parts. */
type Shape = readonly [] | readonly [Shape] | { readonly [name: string]: Shape };

type ListNames<Fields> = {
  [Name in keyof Fields]-?: Fields[Name] extends readonly unknown[] ? Name : never;
}[keyof Fields];
type ListsIn<Value> = Value extends readonly (infer Entry)[]
  ? readonly [] | readonly [ListsIn<Entry>]
  : Value extends object
    ? { readonly [Name in ListNames<Value>]: ListsIn<Value[Name]> } & {
        readonly [Name in keyof Value]?: ListsIn<NonNullable<Value[Name]>>;
      }
    : never;
type WithLists = {
  [Name in EndpointName]: Payload<Name> extends readonly unknown[]
    ? Name
    : [ListNames<Payload<Name>>] extends [never]
      ? never
      : Name;
}[EndpointName];

const question: ListsIn<KelvoQuestion> = {
  kelvoMetaData: {
    description: { values: [] },
    valuesGroups: [{ values: [] }],
    popups: [{ promptOptions: [] }],
    get children() {
      return [question] as const;
    },
  },
};

/** Where replies have their lists. The compiler asks for those of a new endpoint. */
const lists: { readonly [Name in WithLists]: ListsIn<Payload<Name>> } & {
  readonly [Name in EndpointName]?: ListsIn<Payload<Name>>;
} = {
  ALL_MATCH_MAKERS: [],
  AWS_SIGNEDURL: [],
  CONVERSATION_LIST: [],
  FETCH_ALL_PROVIDERS: { providers: [] },
  GET_ALL_APPOINTMENTS_V2: { results: [] },
  GET_ALL_GROUP_DETAILS: [],
  GET_ALL_SERVICES: [],
  GET_ALL_SERVICE_TYPES: [],
  GET_ALLOWED_PROVIDERS: { allowedProviders: [], deniedProviders: [] },
  GET_ASSIGNED_SLUGS: [],
  GET_CARDS_LIST: [],
  GET_CARE_TEAM: [],
  GET_CHAT_BOT_HISTORY: [],
  GET_CONNECTIONS: { activeConnections: [], pastConnections: [] },
  GET_CONNECTIONSV2: { results: [] },
  GET_CONTENT_ASSIGNED_TO_ME: { assignedContent: [] },
  GET_DATA_ELEMENTS: { profileElements: [{ value: [] }] },
  GET_DCT_REPORT_VIEW: { DCTCompletionsList: [] },
  GET_FEEDBACK_SUMMARY: { feedbackSummary: { recentReviews: [] } },
  GET_INSURANCE_LIST_V2: { data: [] },
  GET_KELVO_CONTEXT: { values: [], activities: [{ schedule: { days: [] } }], plan: { planItemsContexts: [] } },
  GET_KELVO_ON_BOARDING_CONTEXT: { kelvoTypesContexts: [{ questionsContexts: [{ responses: [] }] }] },
  GET_KELVO_TYPE: { children: [question] },
  GET_KELVO_TYPES_LIST: [{ children: [question] }],
  GET_MARKED_EDUCATIONAL_CONTENT: [],
  GET_PATIENT_ON_BOARDING_GOALS: { contexts: [], onboardingGoals: [], usageTimePlan: [], connectionSuggestions: [] },
  GET_PAYMENT_HISTORY: { paymentHistory: [] },
  GET_PROGRESS_REPORT_APPOINTMENTS: [],
  GET_PROVIDER_REVIEWS: { feedbackList: [] },
  GET_PROVIDER_SERVICES: [],
  GET_SUBSCRIPTION_PACKAGE: { recurringSubscriptionPackage: [] },
  GET_SUNDAY_CHECKINS: [{ mindAndBody: { questionsAnswers: [{ weeklyOutcomes: [] }] } }],
  GET_WALLET: { transactionHistory: [] },
  LIST_APPOINTMENT_ELIGIBLE_PROVIDERS: [],
  OUTCOME_DETAIL: { outcomeDetailsList: [] },
  PENDING_CONNECTIONS: [],
  SEARCH_SCHEDULE_V2: [],
  USERS_SUMMARY: { adminDetailsList: [], memberDetailList: [], providerDetailList: [] },
  USER_ACTIVITY: {
    recentActivities: [],
    outcomeCompleted: { outcomeCompletedList: [] },
    riskTags: { riskTagList: [] },
  },
};

const shapes = new Map(
  Object.entries(lists).map(([name, shape]) => [ApiEndpoints[name as EndpointName] as Endpoint, shape as Shape]),
);

/** A reply with an empty list wherever the back end has left one out. */
export function withLists<Answer>(endpoint: Endpoint, reply: Answer): Answer {
  const shape = shapes.get(endpoint);
  return shape && !isErrorReply(reply) ? (fill(reply, shape) as Answer) : reply;
}

/** Changes the answer itself: some are long, and nobody else has it yet. */
function fill(value: unknown, shape: Shape): unknown {
  if (isList(shape)) {
    const [entry] = shape;
    const entries = value ?? [];
    if (entry && Array.isArray(entries)) for (const one of entries) fill(one, entry);
    return entries;
  }
  if (typeof value !== 'object' || !value) return value;
  const record = value as Record<string, unknown>;
  for (const [name, part] of Object.entries(shape)) {
    const filled = fill(record[name], part);
    if (filled !== record[name]) record[name] = filled;
  }
  return record;
}

const isList = (shape: Shape): shape is readonly [] | readonly [Shape] => Array.isArray(shape);

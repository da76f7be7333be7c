/*
 * Calls the endpoints listed in ApiEndpoints as Alex, first with well-formed requests and then
 * with damaged ones. requestsOf builds a table of requests from constants and from ids it reads
 * beforehand, names fixes the order in which they are sent, and spoiled derives the damaged
 * variants of a value. The first test expects each call to succeed. The second accepts refusals
 * and collects just the requests that end in status 500 or a failed connection. An endpoint
 * without an entry in the table is called with no request.
 */
import { ApiEndpoints, type EndpointName } from 'ov-mobile-shared/src/api/endpoints';
import { makeKelvoContext, makeOption } from 'ov-mobile-shared/src/api/examples/kelvo';
import { makeInsuranceRecord } from 'ov-mobile-shared/src/api/examples/payments';
import { chatbotIds, groupIds } from 'ov-mobile-shared/src/api/examples/people';
import { DAY, dayOf, fromNow } from 'ov-mobile-shared/src/api/examples/time';
import { cardToken, type Member, type Request, signIn, startSandbox } from './sandbox';

startSandbox();

const picture = () => new File(['picture'], 'picture.png', { type: 'image/png' });
const userId = 'alex';
const providerId = 'maya-okafor';
/**
 * The payments use this card, while DELETE_CARD removes 'card-discover', so paying does not depend
 * on whether that call has already been made.
 */
const paymentToken = 'card-visa';
const slug = 'article-awake-at-three';
const page = { pageNumber: 0, pageSize: 10 };
/**
 * Restarting is done on a different chatbot, so it does not reset the conversation that these ids
 * are used for.
 */
const chat = { patientId: userId, contactId: chatbotIds.allQuestions };
/**
 * As const keeps paymentType a literal, without which the spread into the payment requests would
 * have the type string and not fit them.
 */
const payment = { amount: '10', reference: groupIds.soberSundays, paymentType: 'GROUP_DONATIONS' } as const;

/** What Alex sends to each endpoint that needs something. */
async function requestsOf(alex: Member): Promise<{ [N in EndpointName]?: Request<N> }> {
  // The calls build on each other: the service gives the id for the slot search, and the first
  // slot gives the start time to book. If one is missing, an empty string takes its place, so the
  // table is still built and the trouble shows up at the endpoint that uses it.
  const [service] = await alex('GET_PROVIDER_SERVICES', { query: { providerId, viewPrivate: false } });
  const serviceId = service?.id ?? '';
  // From tomorrow until three weeks ahead. The slot to be booked is taken from this range, and the
  // table searches the same range again.
  const days = { startDate: dayOf(fromNow(DAY)), endDate: dayOf(fromNow(21 * DAY)) };
  const slots = await alex('SEARCH_SCHEDULE_V2', { query: { providerId, serviceId, ...days } });
  const startTime = slots[0]?.start ?? '';
  const [kelvoType] = await alex('GET_KELVO_TYPES_LIST');
  // Read here to be sent back unchanged as the body of the matching update, which gives that
  // endpoint a complete record without spelling it out.
  const onBoarding = await alex('GET_KELVO_ON_BOARDING_CONTEXT');
  const [activity] = (await alex('GET_KELVO_CONTEXT')).activities;
  // Creating comes before reading, so that there is a check-in to get. Its id then serves the
  // query by id, and the whole record serves as the body of the update.
  await alex('CREATE_SUNDAY_CHECKIN');
  const checkIn = await alex('GET_SUNDAY_CHECKIN');
  const cardTokenId = await cardToken();
  const insurance = makeInsuranceRecord({ userAccountId: userId });
  const { data: payers } = await alex('GET_INSURANCE_LIST_V2', { params: { stateName: 'New York' } });
  // 'soon' becomes the id appointment-soon. The result is spread into an entry, with the body
  // added beside it.
  const appointment = (name: string) => ({ params: { appointmentId: `appointment-${name}` } });

  // The order of entries here has no effect on the order of sending, which names decides. Requests
  // that change or pay an appointment each name a different one, so that paying one does not make
  // the next call fail: 'to-pay' goes by card, 'this-morning' from the wallet, 'past-3' is settled
  // afterwards. Groups are handled likewise: the one left, the one joined and the one donated to
  // are not the one that DELETE_GROUP removes. Keep to this when adding an entry, since all of
  // them run in one test on the same data.
  return {
    MAGIC_LOGIN: {
      body: { email: 'alex@orvanta.test', type: 'PATIENT', suicidal: false, provisionalPatientDetails: {} },
    },
    UPDATE_PROFILE: { form: { profile: { bio: 'Hello' }, file: picture() } },
    PATIENT_ON_BOARDING: { form: { profile: { providerId: null } } },
    SAVE_MEMBER_TIMEZONE: { body: { timezoneId: 'America/Denver' } },
    GET_DATA_ELEMENTS: { body: { profileElementKeys: ['mood'] } },
    SAVE_REWARDS_PROFILE: { body: { rewardAmount: 7, rewardUnit: 'DOLLARS', type: 'KELVO', reference: 'KELVO' } },
    UPDATE_NOTIFICATION_SETTINGS: { body: { chatMessageReceived: true } },
    UPLOAD_IMAGE: { form: { file: picture() } },
    S3_UPLOAD: { form: { contentType: 'image/png', prefix: 'chatMedia/picture.png', file: picture() } },
    GET_DCT_REPORT_VIEW: { params: { userId }, query: { ...page, dctId: 'dct-how-have-you-been' } },
    OUTCOME_DETAIL: { params: { contextId: 'how-have-you-been-5', dctId: 'dct-how-have-you-been' } },

    GET_CONNECTIONSV2: { query: { ...page, type: 'ACTIVE' } },
    GET_SPECIFIC_CONNECTION: { params: { userId: providerId } },
    PROCESS_PENDING_CONNECTIONS: { body: { acceptedConnections: ['peter'], rejectedConnections: [] } },
    CONNECT: { params: { userId: 'ben' } },
    DISCONNECT_PROVIDER: { params: { providerId: 'tomasz-nowak' } },
    ARCHIVE_CONNECTION: { params: { connectionId: 'jonah' }, body: { connectionId: 'jonah' } },
    GET_CARE_TEAM: { params: { memberId: userId } },
    GET_PROVIDER_PROFILE: { params: { providerId } },
    SEARCH_PROVIDER_BY_CODE: { query: { code: 'MAYA01' } },
    FETCH_ALL_PROVIDERS: { query: { ...page, searchQuery: '', orderBy: '', sortBy: '' }, body: undefined },
    INVITE_MEMBER: { body: { name: 'Kim', email: 'kim@example.test', phoneNumber: null, stayConnected: true } },
    INVITE_PROVIDER: { body: { name: 'Kim', email: 'kim@example.test', phoneNumber: null } },
    USERS_SUMMARY: { body: { memberIds: [userId, providerId], providerIds: [providerId] } },

    GET_MARKED_EDUCATIONAL_CONTENT: { query: { type: 'bookmarked' } },
    BOOKMARK_EDUCATIONAL_CONTENT: { params: { slug }, query: { mark: true } },
    MARK_AS_COMPLETE_EDUCATIONAL_CONTENT: { params: { slug }, query: { topic: null } },
    CAPTURE_EDUCATION_FEEDBACK: { query: { helpful: true } },
    GET_CONTENT_ASSIGNED_TO_ME: { query: page },
    GET_ASSIGNED_SLUGS: { params: { connectionId: userId } },
    SHARE_CONTENT: { body: { connectionId: userId, contentSlug: slug } },

    GET_ALL_GROUP_DETAILS: { params: { userId }, query: { isPublic: true } },
    GET_GROUP_DETAILS: { params: { channelUrl: groupIds.soberSundays } },
    JOIN_PUBLIC_GROUP: { params: { channelUrl: groupIds.newParents } },
    REMOVE_GROUP_MEMBER: { params: { channelUrl: groupIds.quietCourage, userId } },
    DELETE_GROUP: { params: { channelUrl: groupIds.eveningWalkers } },
    CREATE_GROUP: { form: { group: { groupName: 'Bakers', selectedConnections: ['rosa'] }, file: picture() } },
    ADD_GROUP_MEMBERS: { body: { channelUrl: groupIds.eveningWalkers, selectedConnections: ['theo'] } },
    START_OR_JOIN_GROUP_CALL: { params: { channelUrl: groupIds.soberSundays }, query: { isCareTeam: false } },

    GET_CHAT_TOKEN: { body: { contactId: chat.contactId } },
    GET_CHAT_BOT_HISTORY: { query: { contactId: chat.contactId, skip: 0 } },
    GET_NEXT_CONTENT_BLOCK: { body: { ...chat, answers: null } },
    PROCESS_FULL_PAGE_RESPONSE: { body: { ...chat, dctId: 'dct-tour', answers: [] } },
    GET_CHANNEL_URL: { params: { connectionId: providerId } },
    SELF_ASSIGN_CONVERSATION: { body: { conversationId: chatbotIds.copingSkills } },
    GET_CONVERSATION_PROGRESS: { params: { connectionId: chatbotIds.sleepCheck } },
    RESTART_CHATBOT: { params: { connectionId: chatbotIds.breathing } },
    ADD_PROFILE_ELEMENT: { body: { profileElementKey: 'mood', profileElementValue: 'calm' } },
    ADD_MULTIPLE_PROFILE_ELEMENT: {
      body: { profileElements: [{ profileElementKey: 'mood', profileElementValue: [] }] },
    },

    GET_KELVO_TYPE: { query: { kelvoTypeId: kelvoType?.id ?? '' } },
    UPDATE_KELVO_ON_BOARDING_CONTEXT: { body: onBoarding },
    UPDATE_KELVO_CONTEXT: { body: makeKelvoContext({ values: [makeOption('Kindness')] }) },
    SCHEDULE_ACTIVITY: {
      body: {
        activity: activity?.activity ?? makeOption(''),
        schedule: { type: 'RECURRING', days: ['MONDAY'], timeslot: 930, timeZoneId: 'America/New_York' },
      },
    },
    CHECK_IN_ACTIVITY: {
      body: {
        activity: activity?.activity ?? makeOption(''),
        checkIn: { questionAnswers: [{ question: 'How was it?', answers: [makeOption('Good')] }] },
      },
    },
    GET_SUNDAY_CHECKIN: { query: { id: checkIn.id } },
    UPDATE_SUNDAY_CHECKIN: { body: checkIn },

    GET_ALL_APPOINTMENTS_V2: { query: { userId, timezone: 'America/New_York', type: 'CURRENT', page: 0, size: 30 } },
    REQUEST_APPOINTMENT: { body: { providerId, serviceId, startTime, primaryConcern: 'Sleep' } },
    PATCH_APPOINTMENT: { ...appointment('soon'), body: { action: 'ARRIVE_FOR_APPOINTMENT' } },
    RESCCHDULE_NO_SHOW: {
      ...appointment('provider-missing'),
      body: { serviceId: 'finding-your-way', memberId: 'tomasz-nowak', startTime: fromNow(40 * DAY) },
    },
    GET_FEEDBACK_SUMMARY: { params: { providerId } },
    GET_PROVIDER_REVIEWS: { query: { ...page, actor: providerId } },
    GET_PROVIDER_SERVICES: { query: { serviceType: 'Therapy' } },
    SEARCH_SCHEDULE_V2: { query: { providerId, serviceId, ...days } },
    ASSOCIATE_POST_PAYMENT: { ...appointment('past-3'), body: { paymentMethod: 'Wallet', amountPaid: 10 } },
    GET_PROGRESS_REPORT_APPOINTMENTS: {
      query: { startDate: fromNow(-7 * DAY), endDate: fromNow(0), patientId: userId },
    },

    ADD_CARD: { body: { cardTokenId } },
    DELETE_CARD: { params: { cardIdToDelete: 'card-discover' } },
    GET_PAYMENT_HISTORY: { query: { category: '', pageNumber: 0 } },
    TOPUP_WALLET: { body: { paymentToken, amount: 200 } },
    PAY_GENERIC_FROM_WALLET: { body: payment },
    PAY_GENERIC_VIA_CARD: { body: { ...payment, paymentToken } },
    PAY_FOR_APPOINTMENT_BY_CARD: {
      ...appointment('to-pay'),
      body: { amount: 80, reference: 'appointment-to-pay', paymentType: 'APPOINTMENT_CHARGES', paymentToken },
    },
    APPOINTMENT_CHARGES: { body: { appointmentId: 'appointment-instant', cardTokenId: paymentToken } },
    CHARGE_FOR_APPOINTMENT: { body: { appointmentId: 'appointment-missed', cardTokenId: paymentToken } },
    PAY_FROM_WALLET: { body: { appointmentId: 'appointment-this-morning' } },
    APP_SUBSCRIPTION_PAYMENT: { body: { paymentToken, amount: 15 } },
    SUBSCRIBE_PACKAGE: { body: { paymentToken } },
    UPDATE_PATIENT_SUBSCRIPTION_PACKAGE: { params: { status: 'CANCELLED' } },
    GET_PATIENT_SUBSCRIPTIONS_PACKAGE_HISTORY: { query: { ...page, orderBy: '' } },

    AWS_SIGNEDURL: { body: { messages: [{ fileMeta: null, prevMsg: [{}] }] } },
    GET_INSURANCE_LIST_V2: { params: { stateName: 'New York' } },
    CREATE_INSURANCE_PROFILE_NODE: { body: { ...insurance, currentInsurance: payers[0]?._id } },
    UPDATE_INSURANCE_PROFILE_NODE: { params: { id: userId }, body: insurance },
    USER_ACTIVITY: { params: { userId }, query: page },
    DELETE_USER_ACCOUNT: { params: { userId } },
  };
}

/**
 * Puts the deletions last, and the account after the other deletions. Each line subtracts two
 * flags: DELETE_CARD against ADD_CARD gives 1 - 0, so it goes behind. Two deletions give 0, and
 * the second line decides. The sort is stable, so the rest keep the order of ApiEndpoints. The
 * tests below rely on DELETE_USER_ACCOUNT being the very last name.
 */
const names = (Object.keys(ApiEndpoints) as EndpointName[]).sort(
  (a, b) =>
    Number(a.startsWith('DELETE_')) - Number(b.startsWith('DELETE_')) ||
    Number(a === 'DELETE_USER_ACCOUNT') - Number(b === 'DELETE_USER_ACCOUNT'),
);

test('every endpoint answers Alex with a payload', async () => {
  const alex = await signIn('alex');
  const requests = await requestsOf(alex);
  const failed: Partial<Record<EndpointName, string>> = {};
  // One call at a time, because a call can change what the next one finds. Alex's account is
  // needed until the end, and its deletion has the last turn.
  for (const name of names)
    await alex(name, requests[name]).catch(({ message }) => {
      // Noted instead of thrown, so that one run names each endpoint that fails together with its
      // message.
      failed[name] = message;
    });
  expect(failed).toEqual({});
});

/** The value once more for each of its parts, with that part being something else. Of lists the first entry will do. */
function* spoiled(value: unknown): Generator<unknown> {
  // Keeps the replacements of another type, so 'calm' becomes null, 7, [null] and {}. To typeof,
  // null, lists and objects are all 'object', so an object or a list is replaced just by 7 and
  // 'x'. An empty value such as '', null or false gets all five.
  yield* [null, 7, 'x', [null], {}].filter((other) => typeof other !== typeof value || !value);
  if (Array.isArray(value)) {
    // with() makes a copy, which leaves the shared request as it was. ['peter'] gives 7 and 'x'
    // from above, then [null], [7], [[null]] and [{}]. An empty list has no entry to vary.
    for (const other of value.length ? spoiled(value[0]) : []) yield value.with(0, other);
  } else if (typeof value === 'object' && value && !(value instanceof Blob)) {
    // Changes one part at a time and goes down to any depth, the other parts staying valid, so a
    // request gets past the checks of its other fields. { mark: true } gives 7 and 'x', then five
    // copies with another mark. Files are not taken apart, just replaced.
    for (const [key, part] of Object.entries(value))
      for (const other of spoiled(part)) yield { ...value, [key]: other };
  }
}

test('whatever is sent is taken or refused, and nothing breaks by it', async () => {
  const alex = await signIn('alex');
  const requests = await requestsOf(alex);
  const broken = new Set<string>();
  const send = (name: EndpointName, request: object = {}) =>
    alex(name, request).catch(({ message }) => {
      // A refusal with another status is a proper answer and is passed over. 'fetch failed' is
      // what Node's fetch reports when the connection breaks, as it would if the sandbox went
      // down. The request is kept as text, so that a failing run shows what to send again.
      if (/"status":500|fetch failed/.test(message)) broken.add(`${name} ${JSON.stringify(request)}`);
    });
  // Leaves out DELETE_USER_ACCOUNT. Its id would stay valid with a spoiled body, so the call could
  // go through and take Alex's account away from the requests that follow.
  for (const name of names.slice(0, -1)) {
    const request = requests[name] ?? {};
    // The params are passed on as they are. A missing part counts as {}, so endpoints that take no
    // body are still sent 7 and 'x' as one. A query or form has to remain an object to be sent at
    // all, hence the filter. The variants of one part go out together, while parts and endpoints
    // follow one another.
    for (const part of ['query', 'body', 'form'] as const)
      await Promise.all(
        [...spoiled(request[part] ?? {})]
          .filter((other) => part === 'body' || (typeof other === 'object' && other))
          .map((other) => send(name, { ...request, [part]: other })),
      );
  }
  // Sends the well-formed requests after all the damaged ones, to bring out a spoiled value that
  // was accepted and stored and now breaks a later call. The account can be deleted this time,
  // since it comes last.
  for (const name of names) await send(name, requests[name]);
  expect([...broken]).toEqual([]);
});

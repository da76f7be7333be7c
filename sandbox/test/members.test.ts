/*
 * Checks accounts, connections, groups and the wallet of the sandbox, and then the faults it can
 * be told to play. A test gets a caller from `signIn`, or from `withToken` with the token out of a
 * mailed link, and a refused call rejects with the service's text. Most outcomes are read back
 * through another endpoint, because an answer alone does not show what was stored. For faults,
 * `control` has to arm the failure or the trouble before the call that is to meet it.
 */
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import { chatbotIds, groupIds } from 'ov-mobile-shared/src/api/examples/people';
import { withLists } from 'ov-mobile-shared/src/api/lists';
import { addressOf, control, signIn, startSandbox, withToken } from './sandbox';

startSandbox();

const profileDetails = { nickName: 'Robin', state: 'Ohio' };
/**
 * Nobody is signed in yet, hence `withToken()` without a token. The same request serves to sign up
 * and to sign in: a known address needs no details, a new one is refused without a name.
 */
const askForLink = (email: string, details: object = {}) =>
  withToken()('MAGIC_LOGIN', { body: { email, type: 'PATIENT', suicidal: false, provisionalPatientDetails: details } });

test('somebody new signs up, is onboarded with a provider and deletes the account again', async () => {
  await expect(askForLink('robin@example.test')).rejects.toThrow('Name is required for onboarding');
  const shortOnBoardingDetails = {
    talkToMatchMaker: true,
    requestedAppointmentDate: '07',
    requestedAppointmentMonth: 'October',
    requestedAppointmentTime: ['Morning  (9 am - 12 pm)', 'Evening  (6 pm - 9 pm)'],
  };
  await askForLink('robin@example.test', { ...profileDetails, shortOnBoardingDetails });
  const mail = await fetchMail();
  // What follows the question mark is the token as a whole, with no parameter name, so splitting
  // there is enough to get it.
  expect(mail[0]).toMatchObject({ to: 'robin@example.test', link: expect.stringMatching(/\/accessToken\?[\w.-]+$/) });
  const robin = withToken(mail[0]?.link.split('?')[1]);
  // The token from the mail works for calls right away; this one is made for the user id, which
  // the deletion at the end needs.
  const { userId } = await robin('REFRESH_AUTH_TOKEN');

  // Signing up is only half of it: the status turns to `ONBOARDED` once a provider and a phone
  // number are sent.
  expect(await robin('CHECK_PATIENT_ONBOARDING_STATUS')).toEqual({ OnboardingStatus: 'ONBOARDED_PARTIALLY' });
  await robin('PATIENT_ON_BOARDING', { form: { profile: { providerId: 'maya-okafor', phoneNumber: '2125550101' } } });
  expect(await robin('CHECK_PATIENT_ONBOARDING_STATUS')).toEqual({ OnboardingStatus: 'ONBOARDED' });
  expect(await robin('GET_PROFILE')).toMatchObject({ fullName: 'Robin', state: 'Ohio', phoneNumber: '2125550101' });

  const { activeConnections } = await robin('GET_CONNECTIONS');
  // Sorted because the order of the connections is not what is being tested.
  expect(activeConnections.map(({ type }) => type).sort()).toEqual([
    'CARE_TEAM',
    'CHAT_BOT',
    'MATCH_MAKER',
    'PRACTITIONER',
  ]);
  expect(await robin('PENDING_CONNECTIONS')).toHaveLength(2);
  const { lastMessage } = activeConnections.find(({ type }) => type === 'MATCH_MAKER') ?? {};
  // The wishes from the sign-up come back as a sentence: `07` is written as 7, the times are in
  // lower case with a single space, and the two are joined by "or".
  expect(lastMessage).toContain('on October 7: morning (9 am - 12 pm) or evening (6 pm - 9 pm).');

  await robin('DELETE_USER_ACCOUNT', { params: { userId } });
  // The token dies with the account and gets the same answer as one that is too old.
  await expect(robin('GET_PROFILE')).rejects.toThrow('Please sign in again.');
});

// Two addresses set off a refusal and a server fault, and the third is not an address at all. The
// details are complete, so a missing name can't be the reason for the failure.
test.each([
  ['refused@orvanta.test', /can’t send a link/],
  ['fault@orvanta.test', /"status":500/],
  ['nobody', /valid email/],
])('%s gets no sign-in link', async (email, text) => {
  await expect(askForLink(email, profileDetails)).rejects.toThrow(text);
});

test('an update changes what it names, and nothing that is not the member’s to change', async () => {
  const alex = await signIn('alex');
  const before = await alex('GET_PROFILE');
  // `null` is a value to store and clears the city, whereas fields that are not named keep theirs.
  // The points, the booking bar and the user id are not the member's to set and must be passed
  // over without failing the update.
  const profile = { city: null, bio: 'Hello', pointsEarned: 9999, isPatientProhibitive: true, userId: 'sam' };
  const file = new File(['picture'], 'me.png', { type: 'image/png' });
  const saved = await alex('UPDATE_PROFILE', { form: { profile, file } });
  const profileImage = expect.stringContaining('me.png');
  expect(saved).toEqual({ ...before, city: null, bio: 'Hello', profileImage });
  // The answer has to be what was stored, not just an echo of the request.
  expect(await alex('GET_PROFILE')).toEqual(saved);
});

test('a group’s channel, members and connection come and go together', async () => {
  const alex = await signIn('alex');
  const channelUrl = groupIds.bookAndTea;
  // Collects four views of one membership from three endpoints, so that a join or a departure that
  // reaches only some of them is noticed.
  const state = async () => {
    const { joinedGroup, members } = await alex('GET_GROUP_DETAILS', { params: { channelUrl } });
    const summaries = await alex('GET_ALL_GROUP_DETAILS', { params: { userId: 'alex' }, query: { isPublic: true } });
    const { activeConnections } = await alex('GET_CONNECTIONS');
    return {
      joinedGroup,
      isMember: members?.some(({ userId }) => userId === 'alex'),
      count: summaries.find((group) => group.channelUrl === channelUrl)?.joinedMembersCount,
      isConnected: activeConnections.some(({ connectionId }) => connectionId === channelUrl),
    };
  };
  const outside = await state();
  expect(outside).toEqual({ joinedGroup: false, isMember: false, count: 6, isConnected: false });
  await alex('JOIN_PUBLIC_GROUP', { params: { channelUrl } });
  expect(await state()).toEqual({ joinedGroup: true, isMember: true, count: 7, isConnected: true });
  await alex('REMOVE_GROUP_MEMBER', { params: { channelUrl, userId: 'alex' } });
  // Leaving must restore each of the views: the count goes from 6 to 7 and back to 6.
  expect(await state()).toEqual(outside);

  const join = (group: string) => alex('JOIN_PUBLIC_GROUP', { params: { channelUrl: group } });
  await expect(join(groupIds.familyCircle)).rejects.toThrow('This group is by invitation only.');
  await expect(join(groupIds.deleted)).rejects.toThrow('This group does not exist anymore.');
});

test('a group by invitation stands in the list of its members alone', async () => {
  // Asks as the given member, since the list depends on who is asking. Even with `isPublic` set,
  // it has the groups by invitation that this member belongs to.
  const isListed = async (userId: string, channelUrl: string) => {
    const query = { isPublic: true } as const;
    const groups = await (await signIn(userId))('GET_ALL_GROUP_DETAILS', { params: { userId }, query });
    return groups.some((group) => group.channelUrl === channelUrl);
  };
  const group = { groupName: 'Bakers', selectedConnections: [] };
  const { channelUrl } = await (await signIn('alex'))('CREATE_GROUP', { form: { group } });
  expect(await isListed('alex', groupIds.familyCircle)).toBe(false);
  expect([await isListed('alex', channelUrl), await isListed('sam', channelUrl)]).toEqual([true, false]);
});

test('a sign-in link grows too old', async () => {
  await askForLink('alex@orvanta.test');
  const [mail] = await fetchMail();
  // Fifteen days. The test shows that a link is dead by then, not on which day it dies.
  await control('time', { hours: 24 * 15 });
  await expect(withToken(mail?.link.split('?')[1])('REFRESH_AUTH_TOKEN')).rejects.toThrow('Please sign in again.');
});

test('Alex’s activity begins with the sign-in, and Sam has one name everywhere', async () => {
  const alex = await signIn('alex');
  await alex('REFRESH_AUTH_TOKEN');
  const query = { pageNumber: 0, pageSize: 3 };
  const { recentActivities, totalRecentActivities } = await alex('USER_ACTIVITY', {
    params: { userId: 'alex' },
    query,
  });
  // The total is that of the whole history, not of the page, which has three entries at most.
  expect([recentActivities[0]?.activityType, totalRecentActivities]).toEqual(['LOGIN', 23]);
  const sam = await signIn('sam');
  const { firstName, lastName } = await sam('GET_PROFILE');
  expect((await sam('GET_CARDS_LIST'))[0]?.cardHolderName).toBe(`${firstName} ${lastName}`);
});

test('one request fills the lists', async () => {
  const alex = await signIn('alex');
  await control('fill', { appointments: 1000, connections: 1000, messages: 5000 });
  const query = { userId: 'alex', timezone: 'UTC', type: 'PAST', page: 0, size: 30 } as const;
  // Only some of the thousand new appointments lie in the past, so this is a lower bound and not a
  // sum.
  expect((await alex('GET_ALL_APPOINTMENTS_V2', { query })).total).toBeGreaterThan(500);
  const connections = await alex('GET_CONNECTIONSV2', { query: { pageNumber: 0, pageSize: 10, type: 'ACTIVE' } });
  // The 24 active connections that Alex has anyway and the 1000 filled in. The total does not
  // depend on the page size of 10.
  expect(connections.total).toBe(1024);
});

test('a request is accepted after a while, and an ended connection belongs to the past', async () => {
  const nora = await signIn('nora');
  const lists = async () => {
    const { activeConnections, requestedConnections, pastConnections } = await nora('GET_CONNECTIONS');
    // Active, requested and past, in this order. `requestedConnections` may be missing from the
    // answer and counts as empty then.
    return [activeConnections, requestedConnections ?? [], pastConnections].map((list) => list.map(({ name }) => name));
  };
  await nora('CONNECT', { params: { userId: 'rosa' } });
  expect(await lists()).toEqual([[], ['Rosa'], []]);
  await control('time', { hours: 1 });
  expect(await lists()).toEqual([['Rosa'], [], []]);
  await nora('DISCONNECT_PROVIDER', { params: { providerId: 'rosa' } });
  expect(await lists()).toEqual([[], [], ['Rosa']]);
});

test('somebody turned down does not come back', async () => {
  const nora = await signIn('nora');
  // Two are accepted and one is turned down. All three must be gone from the pending list, which
  // leaves the one nobody has answered.
  const body = { acceptedConnections: ['maya-okafor', groupIds.newParents], rejectedConnections: ['rosa'] };
  await nora('PROCESS_PENDING_CONNECTIONS', { body });
  expect((await nora('PENDING_CONNECTIONS')).map(({ name }) => name)).toEqual(['Owen Carter']);
});

test('archived chats have pages of their own', async () => {
  const alex = await signIn('alex');
  const total = async (type: 'ACTIVE' | 'ARCHIVED') =>
    (await alex('GET_CONNECTIONSV2', { query: { pageNumber: 0, pageSize: 10, type } })).total;
  expect([await total('ACTIVE'), await total('ARCHIVED')]).toEqual([24, 12]);
  const connectionId = chatbotIds.sleepCheck;
  await alex('ARCHIVE_CONNECTION', { params: { connectionId }, body: { connectionId } });
  // Archiving moves a chat and loses none: 24 and 12 make 36, and so do 23 and 13.
  expect([await total('ACTIVE'), await total('ARCHIVED')]).toEqual([23, 13]);
});

test('nobody reads or changes what belongs to another member', async () => {
  const sam = await signIn('sam');
  // The foreign id goes under three names, so one object serves calls that differ in the parameter
  // they read.
  const other = { params: { userId: 'alex', memberId: 'alex', connectionId: 'alex' } };
  const calls = [
    'GET_CARE_TEAM',
    'GET_ALL_GROUP_DETAILS',
    'GET_DCT_REPORT_VIEW',
    'GET_ASSIGNED_SLUGS',
    'USER_ACTIVITY',
    'DELETE_USER_ACCOUNT',
  ] as const;
  for (const name of calls) await expect(sam(name, other)).rejects.toThrow('These records belong to another member.');
  const channelUrl = groupIds.eveningWalkers;
  // This is another rule with a refusal of its own: what counts here is the member's role in the
  // group, not whose records they are.
  await expect(sam('DELETE_GROUP', { params: { channelUrl } })).rejects.toThrow('Only an admin can do this.');
});

test('a call fails as it was told to, as often as it was told to', async () => {
  const alex = await signIn('alex');
  const endpoint = 'GET_PROFILE';
  // To the caller, `silence` and `lost` look alike. What sets `lost` apart is that the work has
  // been done, which the test of the wallet further down shows.
  for (const [failure, text] of [
    [{ kind: 'refusal', text: 'Not today' }, 'Not today'],
    [{ kind: 'unauthorized' }, 'Please sign in again.'],
    [{ kind: 'fault', status: 404 }, '"status":404'],
    [{ kind: 'silence' }, 'terminated'],
    [{ kind: 'lost' }, 'terminated'],
  ] as const) {
    await control('failure', { endpoint, times: 2, ...failure });
    await expect(alex(endpoint)).rejects.toThrow(text);
    await expect(alex(endpoint)).rejects.toThrow(text);
    // The third call has to succeed, which proves that `times: 2` is used up. It also leaves the
    // endpoint whole for the next kind of failure.
    await alex(endpoint);
  }
});

test('on a bad line one call in ten is refused, and one in ten gets no answer', async () => {
  const alex = await signIn('alex');
  await control('trouble', { badLine: true });
  // `allSettled` is needed because some calls are meant to fail, and `Promise.all` would stop at
  // the first of them.
  const answers = await Promise.allSettled(Array.from({ length: 20 }, () => alex('GET_PROFILE')));
  const failed = answers.map((answer) => (answer.status === 'rejected' ? String(answer.reason) : ''));
  // The counts are exact, so this relies on the faults coming at a fixed rate and not by chance.
  // Successes were mapped to an empty string, and 2, 2 and 16 account for all 20 calls.
  expect(failed.filter((reason) => /try again later|Fault/.test(reason))).toHaveLength(2);
  expect(failed.filter((reason) => /terminated/.test(reason))).toHaveLength(2);
  expect(failed.filter((reason) => !reason)).toHaveLength(16);
});

test('what may be left out comes as null on demand, and all else as always', async () => {
  const alex = await signIn('alex');
  const groups = () => alex('GET_ALL_GROUP_DETAILS', { params: { userId: 'alex' }, query: { isPublic: true } });
  const [whole] = await groups();
  await control('trouble', { nulls: true });
  const [first, second] = await groups();
  // Compared with the whole record from before, so a required field that turned into null would
  // fail as well.
  expect(first).toEqual({
    ...whole,
    groupImage: null,
    groupTags: null,
    groupDescription: null,
    meetings: null,
    attendanceCount: null,
  });
  // The second group still has its meetings: the nulls do not hit each record alike, and a reader
  // has to cope with both.
  expect(second?.meetings).toEqual(expect.any(Array));
});

test('what a sparse back end leaves out comes back as an empty list', async () => {
  const nora = await signIn('nora');
  // Without this the programme has not started for Nora, and reading it would be refused.
  await nora('CREATE_KELVO_ON_BOARDING_CONTEXT');
  for (const name of ['GET_KELVO_CONTEXT', 'GET_ALLOWED_PROVIDERS', 'GET_KELVO_ON_BOARDING_CONTEXT'] as const) {
    // The round before left the trouble switched on, so it is turned off again to get the full
    // answer for comparison.
    await control('trouble', { sparse: false });
    const whole = await nora(name);
    await control('trouble', { sparse: true });
    const sparse = await nora(name);
    // Makes sure that something was left out, as the check after it would prove nothing otherwise.
    expect(sparse).not.toEqual(whole);
    // Compares where lists are, not what is in them. A list within a list's entry gets its index
    // into the path: `{ a: [{ b: [] }] }` gives `.a` and `.a.0.b`. Each path of the full answer
    // must be there again, and further ones are allowed.
    expect(listsIn(withLists(ApiEndpoints[name], sparse))).toEqual(expect.arrayContaining(listsIn(whole)));
  }
});

/** Where a record has lists, in it and in its parts. */
const listsIn = (value: unknown, path = ''): string[] => [
  ...(Array.isArray(value) ? [path] : []),
  ...Object.entries(Object(value)).flatMap(([name, part]) =>
    typeof part === 'object' ? listsIn(part, `${path}.${name}`) : [],
  ),
];

test('a call whose answer got lost has done what it was asked for', async () => {
  const alex = await signIn('alex');
  const { balance } = await alex('GET_WALLET');
  await control('failure', { endpoint: 'TOPUP_WALLET', kind: 'lost' });
  // The caller sees a failure although the money is booked, so an error of this kind does not mean
  // that nothing has happened. Sending the request again could pay twice.
  await expect(alex('TOPUP_WALLET', { body: { paymentToken: 'card-visa', amount: 10 } })).rejects.toThrow('terminated');
  expect((await alex('GET_WALLET')).balance).toBe(balance + 10);
});

test('an answer may be empty, though all is done, but no refusal is', async () => {
  const alex = await signIn('alex');
  const { balance } = await alex('GET_WALLET');
  // Two times, one for each of the calls below.
  await control('failure', { endpoint: 'TOPUP_WALLET', kind: 'empty', times: 2 });
  const topUp = (amount: number) => alex('TOPUP_WALLET', { body: { paymentToken: 'card-visa', amount } });
  await expect(topUp(10)).rejects.toThrow('JSON');
  // The refused amount keeps its own error and is not emptied. An empty body would fail while
  // being parsed, with JSON in the message, as the first call does.
  await expect(topUp(-1)).rejects.not.toThrow('JSON');
  expect((await alex('GET_WALLET')).balance).toBe(balance + 10);
});

test('an answer that is held comes when it is let go', async () => {
  const alex = await signIn('alex');
  const { balance } = await alex('GET_WALLET');
  await control('failure', { endpoint: 'TOPUP_WALLET', kind: 'hold' });
  let isAnswered = false;
  // Not awaited here, because the answer comes only after the release and the test would stand
  // still.
  const paid = alex('TOPUP_WALLET', { body: { paymentToken: 'card-visa', amount: 10 } }).then(() => {
    isAnswered = true;
  });
  // Asks again and again until the top-up shows in the balance. Only then does the next line mean
  // something: the work is done and the answer is still held.
  while ((await alex('GET_WALLET')).balance === balance);
  expect(isAnswered).toBe(false);
  await control('failure/release', {});
  await paid;
});

// These three answer in the format of the service they stand for. Plain `fetch` is used so that
// the raw body can be compared, each with the message in a different place.
test.each([
  ['CARD_TOKEN', '/cards/v1/tokens', { error: { message: 'Not today' } }],
  ['CONTENT_QUERY', '/content/spaces/x/environments/master/entries', { message: 'Not today' }],
  ['SHARE_LINK', '/s', { errors: [{ endUserMessage: 'Not today' }] }],
])('%s fails in its service’s own words', async (endpoint, path, answer) => {
  await control('failure', { endpoint, kind: 'refusal', text: 'Not today' });
  const ask = () => fetch(addressOf(path), { method: endpoint === 'CONTENT_QUERY' ? 'GET' : 'POST' });
  expect(await (await ask()).json()).toMatchObject(answer);
  await control('failure', { endpoint, kind: 'fault' });
  // A fault without a `status` comes as 500; the test above asks for 404 by name.
  expect((await ask()).status).toBe(500);
});

/**
 * The tests take the first entry as the mail just sent, so the newest has to come first. Being
 * defined down here is no problem, since the tests run after the module has loaded.
 */
const fetchMail = () => control<{ to: string; link: string }[]>('mail');

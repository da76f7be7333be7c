/*
 * Checks how the sandbox keeps a member's programme: the on-boarding part by part, the plan and
 * its tokens, scheduled activities and the weekly check-ins. Nora stands for a member who has not
 * begun, Alex for one with a history. The app sends whole documents back, so several tests ask
 * which fields the service takes over and which it guards. Weeks pass only when a test moves the
 * clock, and reports are then read again and held against those from before.
 */
import { makeActivity, makeOption } from 'ov-mobile-shared/src/api/examples/kelvo';
import { kelvoTypes } from 'ov-mobile-shared/src/api/examples/kelvoProgramme';
import { control, type Member, signIn, startSandbox } from './sandbox';

startSandbox();

test('the programme leads through its five parts to its end', async () => {
  const nora = await signIn('nora');
  await expect(nora('GET_KELVO_CONTEXT')).rejects.toThrow('not started');
  await nora('CREATE_KELVO_ON_BOARDING_CONTEXT');
  // `plan` is taken out because only its not being empty matters. The rest is compared whole, so
  // an unexpected field would fail the test.
  const { plan, ...begun } = await nora('GET_KELVO_CONTEXT');
  expect(begun).toEqual({ values: [], tokens: 0, activities: [] });
  expect(plan.planItemsContexts.length).toBeGreaterThan(0);

  // The service has to go through the parts in the order of `kelvoTypes`: each round begins with
  // the next one in progress and the marker empty again.
  for (const [index, { id, name, children }] of kelvoTypes.entries()) {
    const context = await nora('GET_KELVO_ON_BOARDING_CONTEXT');
    expect(context).toMatchObject({ typeInProgressId: id, typeInProgressName: name, marker: '' });
    const marker = children[0]?.id ?? '';
    const part = { typeId: id, questionsContexts: [] };
    // Both saves of a round start from the `context` read at its beginning, which does not have
    // the current part yet.
    const save = (typeStatus: 'IN_PROGRESS' | 'COMPLETED') =>
      nora('UPDATE_KELVO_ON_BOARDING_CONTEXT', {
        body: {
          ...context,
          marker,
          // Only the service says when all is done.
          onBoardingStatus: 'COMPLETED',
          kelvoTypesContexts: [...context.kelvoTypesContexts, { ...part, typeStatus }],
        },
      });
    await save('IN_PROGRESS');
    expect(await nora('GET_KELVO_ON_BOARDING_CONTEXT')).toMatchObject({ marker, onBoardingStatus: 'IN_PROGRESS' });
    await save('COMPLETED');
    // The completed entry takes the place of the one in progress: in the third round, two earlier
    // parts and this one make three, not four.
    expect((await nora('GET_KELVO_ON_BOARDING_CONTEXT')).kelvoTypesContexts).toHaveLength(index + 1);
  }
  expect(await nora('GET_KELVO_ON_BOARDING_CONTEXT')).toMatchObject({
    onBoardingStatus: 'COMPLETED',
    typeInProgressId: '',
    typeInProgressName: '',
  });
  // Creating the context again must not throw away a finished one.
  await nora('CREATE_KELVO_ON_BOARDING_CONTEXT');
  expect(await nora('GET_KELVO_ON_BOARDING_CONTEXT')).toMatchObject({ onBoardingStatus: 'COMPLETED' });
});

test('a whole document sent back changes what the member chose and nothing that the service keeps', async () => {
  const alex = await signIn('alex');
  const before = await alex('GET_KELVO_CONTEXT');
  // The first item is left out of the document sent back, the second one is changed and the others
  // go back untouched.
  const [removed, first, ...others] = before.plan.planItemsContexts;
  if (!removed || !first) throw new Error('The plan is empty');
  await alex('UPDATE_KELVO_CONTEXT', {
    body: {
      ...before,
      tokens: 8,
      activities: [makeActivity('Walking'), makeActivity('Drawing')],
      plan: { planItemsContexts: [{ ...first, priority: true, status: 'NOT_STARTED' }, ...others] },
    },
  });
  // Tokens, priority and the removal of an item are taken over. The status sent for the item is
  // ignored, and the activities from before stay as they were, with Drawing added behind them.
  expect(await alex('GET_KELVO_CONTEXT')).toEqual({
    ...before,
    tokens: 8,
    activities: [...before.activities, makeActivity('Drawing')],
    plan: { planItemsContexts: [{ ...first, priority: true }, ...others] },
  });
});

test('an item of the plan brings its tokens when it is completed, once', async () => {
  const alex = await signIn('alex');
  const before = await alex('GET_KELVO_CONTEXT');
  const readTopic = () => alex('TOPIC_COMPLETED', { params: { entryId: 'topic-sleep' } });
  const tokens = async () => (await alex('GET_KELVO_CONTEXT')).tokens;
  for (const _ of ['first', 'again']) {
    await readTopic();
    // Starting from 5 tokens, both rounds must show 8. A drop to 5 would mean that the old
    // document had overwritten the gain, and 11 that the same topic had paid twice.
    expect(await tokens()).toBe(before.tokens + 3);
    // The app may save what it had before.
    await alex('UPDATE_KELVO_CONTEXT', { body: before });
  }
});

test('an activity keeps its answers when it is scheduled anew, and its status follows', async () => {
  const alex = await signIn('alex');
  const walking = async () => {
    const { activities } = await alex('GET_KELVO_CONTEXT');
    return activities.find(({ activity }) => activity.name === 'Walking');
  };
  const answers = (await walking())?.schedule?.questionAnswers;
  // `as const` makes `days` readonly as well, so the request below gets a fresh array for it.
  const schedule = { type: 'RECURRING', timeslot: 700, days: ['FRIDAY'], timeZoneId: 'America/New_York' } as const;
  await alex('SCHEDULE_ACTIVITY', {
    body: { activity: makeOption('Walking'), schedule: { ...schedule, days: ['FRIDAY'] } },
  });
  await alex('CHECK_IN_ACTIVITY', { body: { activity: makeOption('Walking'), checkIn: { questionAnswers: [] } } });
  // Makes sure there were answers to lose. Were they `undefined`, the comparison after this would
  // say little.
  expect(answers).toHaveLength(4);
  expect(await walking()).toMatchObject({ schedule: { ...schedule, questionAnswers: answers } });
  expect((await walking())?.checkIns).toHaveLength(5);
});

test('each part of the weekly report has a full week and an empty one', async () => {
  const alex = await signIn('alex');
  const weeks = await alex('GET_SUNDAY_CHECKINS');
  // `weeks` and `counts` keep the same order, which the lookup of a free week further down relies
  // on.
  const counts = weeks.map((week) => ({
    plan: week.planCount.completedCount,
    activities: week.activity?.overallStats.completedCount ?? 0,
    appointments: week.appointmentCount.totalCount,
    groups: week.groupSessionCount,
    chatbots: week.chatBotCount.completedCount,
  }));
  for (const part of ['plan', 'activities', 'appointments', 'groups', 'chatbots'] as const) {
    const each = counts.map((week) => week[part]);
    // The name of the part is compared along with the numbers so that a failure tells which one it
    // was. Counts of 0, 2 and 3 give `['plan', 0, true]`.
    expect([part, Math.min(...each), Math.max(...each) > 0]).toEqual([part, 0, true]);
  }
  // The loop above has shown that a week without appointments exists, so the index is not -1. The
  // detailed report for its dates must then be empty too.
  const free = weeks[counts.findIndex(({ appointments }) => appointments === 0)];
  const query = { startDate: free?.startDateTime ?? '', endDate: free?.endDateTime ?? '', patientId: 'alex' };
  expect(await alex('GET_PROGRESS_REPORT_APPOINTMENTS', { query })).toEqual([]);
});

test('weeks without a check-in have their report, and a new schedule changes none that is over', async () => {
  const alex = await signIn('alex');
  const before = await alex('GET_SUNDAY_CHECKINS');
  await control('time', { hours: 2 * 168 });
  const schedule = { type: 'RECURRING', timeslot: 700, days: ['FRIDAY'], timeZoneId: 'America/New_York' } as const;
  await alex('SCHEDULE_ACTIVITY', {
    body: { activity: makeOption('Walking'), schedule: { ...schedule, days: ['FRIDAY'] } },
  });
  // The newest week comes first. Two weeks have passed, so there are two new entries: the open one
  // and, at `earlier[0]`, one locked without a check-in.
  const [last, ...earlier] = await alex('GET_SUNDAY_CHECKINS');
  const planned = ({ activity }: (typeof before)[number]) => activity?.overallStats.totalCount;
  expect(last).toMatchObject({ sundayCheckInStatus: 'IN_PROGRESS' });
  expect(last).not.toHaveProperty('mindAndBody');
  expect(earlier[0]?.sundayCheckInStatus).toBe('LOCKED');
  // Skipping that locked week lines the old ones up again: three weeks before are five now, and
  // the last three must have kept their planned totals.
  expect(earlier.slice(1).map(planned)).toEqual(before.map(planned));
});

test('the plan has every kind of item with and without a reference', async () => {
  const { plan } = await (await signIn('alex'))('GET_KELVO_CONTEXT');
  // Each pair of type and reference counts once, so eight types found both ways make 16, however
  // many items there are.
  const kinds = new Set(
    plan.planItemsContexts.map(({ planItem }) => `${planItem.type} ${Boolean(planItem.referenceId)}`),
  );
  expect(kinds.size).toBe(16);
});

test('a week has one check-in, which stays open for one more week', async () => {
  const alex = await signIn('alex');
  const weeks = (member: Member) => member('GET_SUNDAY_CHECKINS');
  const count = (await weeks(alex)).length;
  await expect(alex('GET_SUNDAY_CHECKIN')).rejects.toThrow('no check-in');
  await alex('CREATE_SUNDAY_CHECKIN');
  await alex('CREATE_SUNDAY_CHECKIN');
  expect(await weeks(alex)).toHaveLength(count + 1);
  // The id is taken while the check-in is current. Later weeks have to ask by id, as a call
  // without one looks for the check-in of the week that has come.
  const { id } = await alex('GET_SUNDAY_CHECKIN');
  const status = async () => (await alex('GET_SUNDAY_CHECKIN', { query: { id } })).sundayCheckInStatus;
  // The status is read before the clock moves, so the three values belong to 0, 168 and 336 hours
  // after the check-in was made.
  for (const expected of ['IN_PROGRESS', 'IN_PROGRESS', 'LOCKED']) {
    expect(await status()).toBe(expected);
    await control('time', { hours: 168 });
  }
});

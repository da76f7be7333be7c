import { carryOver } from './carryOver';

const item = (id: string, priority = false) => ({ planItem: { id }, priority });

// What a record was, what the member made of it, what the back end has by now, and what comes of it.
test.each([
  ['a change arrives', { tokens: 1 }, { tokens: 2 }, { tokens: 1 }, { tokens: 2 }],
  ['one that had arrived is not made twice', { tokens: 1 }, { tokens: 2 }, { tokens: 2 }, { tokens: 2 }],
  [
    'the rest is as the back end has it',
    { tokens: 1, plan: [item('a'), item('b')] },
    { tokens: 2, plan: [item('a', true)] },
    { tokens: 1, plan: [item('b'), item('a'), item('new')] },
    { tokens: 2, plan: [item('a', true), item('new')] },
  ],
  [
    'what was added stands beside what was added there',
    { activities: [] },
    { activities: [{ activity: { name: 'Walking' } }] },
    { activities: [{ activity: { name: 'Reading' } }] },
    { activities: [{ activity: { name: 'Reading' } }, { activity: { name: 'Walking' } }] },
  ],
])('%s', (_, before, changed, now, result) => {
  expect(carryOver<object>(before, changed, now)).toEqual(result);
});

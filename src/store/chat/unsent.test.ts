import type { LiveChatMessageRecord } from './liveMessages';
import { takenAfterAll } from './unsent';

const HOUR = 3_600_000;
const own = (_id: string, createdAt: number, fields: Partial<LiveChatMessageRecord> = {}): LiveChatMessageRecord => ({
  _id,
  text: 'Hi',
  createdAt,
  user: { _id: 'alex', name: 'Alex' },
  ...fields,
});
const text = own('text', 5 * HOUR, { failed: true });
const hello = own('hello', HOUR, { user: { _id: 'maya', name: 'Maya' } });

test.each<[string, LiveChatMessageRecord[], LiveChatMessageRecord[], string[]]>([
  ['a new message', [own('new', 5 * HOUR), hello], [text, hello], ['new']],
  ['a new one though the phone’s clock is wrong', [own('new', 2 * HOUR), hello], [text, hello], ['new']],
  ['none that showed before', [own('old', 2 * HOUR), hello], [text, own('old', 2 * HOUR), hello], []],
  ['none from before the list', [hello, own('old', 0)], [text, hello], []],
  ['none of long ago where no list is known', [own('old', HOUR)], [text], []],
  ['none of somebody else', [own('new', 5 * HOUR, { user: hello.user }), hello], [text, hello], []],
  ['none of other words', [own('new', 5 * HOUR, { text: 'Ho' }), hello], [text, hello], []],
])('a text whose reply was lost is found in %s', (_, newest, shown, expected) => {
  expect(takenAfterAll([text], newest, shown).map(({ message }) => message._id)).toEqual(expected);
});

test('a file whose reply was lost is found by where it is stored', () => {
  const file = (location?: string) => own('file', 5 * HOUR, { fileMeta: { url: 'file:///cat', type: '', location } });
  const held = own('new', 5 * HOUR, { fileMeta: { url: 'stored/cat', type: '' } });
  const taken = (unsent: LiveChatMessageRecord) => takenAfterAll([unsent], [own('newer', 6 * HOUR), held], [hello]);
  expect(taken(file('stored/cat'))).toMatchObject([{ message: held }]);
  expect(taken(file('stored/dog'))).toEqual([]);
  expect(taken(file())).toEqual([]);
});

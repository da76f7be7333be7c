import { alphabeticSections, type Contact, getConnectionSubText, getEarlierSubText } from './contacts';

const contact = (fields: Partial<Contact>): Contact => ({
  connectionId: 'one',
  name: 'One',
  type: 'PATIENT',
  profilePicture: null,
  ...fields,
});

test('contacts stand under their letters, digits first, and keep their order there', () => {
  const names = ['mia', 'Ben', '7 days', 'Max', '🌱 Ivy'].map((name) => contact({ name }));
  const shown = alphabeticSections(names).map((row) =>
    'letter' in row ? row.letter : `${row.contact.name}${row.isFirst ? ' first' : ''}${row.isLast ? ' last' : ''}`,
  );
  expect(shown).toEqual([
    '7',
    '7 days first last',
    'B',
    'Ben first last',
    'M',
    'mia first',
    'Max last',
    '🌱',
    '🌱 Ivy first last',
  ]);
});

test.each<[Partial<Contact>, active: string, past: string]>([
  [{ type: 'PRACTITIONER', lastModified: '2026-03-07' }, 'PRACTITIONER', 'Disconnected Since Mar 2026'],
  [{ type: 'MATCH_MAKER', lastModified: '2026-03-07' }, 'Connected Since Mar 2026', 'Disconnected Since Mar 2026'],
  [{ type: 'PATIENT' }, '', ''],
  [{ type: 'CARE_TEAM' }, 'Group Chat', ''],
  [{ type: 'BILLING_SUPPORT' }, 'Billing Support', ''],
  [{ type: 'CHAT_BOT' }, 'Chatbot', ''],
])('%j reads "%s", and later "%s"', (fields, active, past) => {
  expect(getConnectionSubText(contact(fields), true)).toBe(active);
  expect(getConnectionSubText(contact(fields), false)).toBe(past);
});

test.each<[Partial<Contact>, string]>([
  [{ type: 'PRACTITIONER', designation: 'Therapist' }, 'Therapist'],
  [{ type: 'PATIENT', lastModified: '2026-03-07' }, 'Connected Since Mar 2026'],
])('%j reads "%s" in the earlier list', (fields, text) => {
  expect(getEarlierSubText(contact(fields), true)).toBe(text);
});

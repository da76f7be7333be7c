/*
 * Checks how times are worded, and what the roster shows and does for different contacts.
 * Everything is measured from one fixed now. Each roster case renders a single contact, looks for
 * texts that must and must not be there, then presses the last button and expects a callback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { makeConnection } from '../../api/examples/connections';
import type { ChatContact } from './contact';
import { OrvantaChatRoaster } from './OrvantaChatRoaster';
import { appointmentTime, messageTime } from './timeTexts';

/**
 * Months count from 0, so this is 14 March at 12:30. It is built from local parts because the
 * expected texts are in local time.
 */
const now = new Date(2026, 2, 14, 12, 30).getTime();
const HOUR = 3_600_000;

// Whole spans of 24 hours decide, not calendar days: 23 hours ago was the day before, yet still
// gives a clock time, and 25 hours make one span. A time 5 hours ahead is cut to 0 spans and gives
// a clock time too.
test.each([
  [-5, '5:30 PM'],
  [1, '11:30 AM'],
  [23, '1:30 PM'],
  [25, 'Yesterday'],
  [49, '03.12.2026'],
])('a message of %s hours ago has the time %s', (hours, expected) => {
  expect(messageTime(now - hours * HOUR, now)).toBe(expected);
});

// Here the calendar day decides: 9:00 the next morning is only 20.5 hours away and is still
// "Tomorrow".
test.each([
  [new Date(2026, 2, 14, 21, 5), 'Today at 9:05 PM'],
  [new Date(2026, 2, 15, 9, 0), 'Tomorrow at 9:00 AM'],
  [new Date(2026, 3, 4, 9, 0), '04 Apr at 9:00 AM'],
])('an appointment at %s is told as "%s"', (time, expected) => {
  expect(appointmentTime(time, now)).toBe(expected);
});

/**
 * Without a connectionId the contact keeps the one from makeConnection, which has to be 'jonah'
 * for the appointment below to be found.
 */
const provider = { type: 'PRACTITIONER', designation: 'Coach' } as const;
const bot = { type: 'CHAT_BOT', name: 'Mood diary' } as const;
const appointment = { participantId: 'jonah', startTime: new Date(now + 24 * HOUR).toISOString(), status: 'BOOKED' };

test.each<[string, Partial<ChatContact>, RegExp[], RegExp[]]>([
  ['a provider without appointment', { ...provider, connectionId: 'maya' }, [/Coach/, /Book Appointment/], [/Next/]],
  ['a provider with one', provider, [/Next Appointment/, /Tomorrow at/], [/Book/]],
  ['a matchmaker', { type: 'MATCH_MAKER', connectionId: 'leila' }, [/Matchmaker/], [/Book/]],
  ['a chatbot under way', { ...bot, progress: { percentage: 40, completed: false } }, [/40%/], [/completed/]],
  ['a finished one', { ...bot, progress: { percentage: 100, completed: true } }, [/Archive Chatbot/], [/Start over/]],
  ['an archived one', { ...bot, archived: true }, [/Great job/, /Start over/], [/Archive/]],
  ['an archived person', { archived: true, lastMessage: 'Bye' }, [/Bye/], [/completed/, /Start over/]],
  ['the greeting', { ...bot, name: 'Orvanta ChatBot' }, [/Welcome to Orvanta!/, /Start chatbot/], [/%/]],
])('the list shows %s', async (_, fields, seen, unseen) => {
  // Fixes the clock that the components read, so the appointment is still ahead whenever the tests
  // run.
  jest.useFakeTimers({ now });
  const callbacks = {
    navigateToConnection: jest.fn(),
    requestAppointment: jest.fn(),
    restartConversation: jest.fn(),
    archiveConnection: jest.fn(),
  };
  await render(
    <OrvantaChatRoaster
      chats={[makeConnection(fields)]}
      appointments={[appointment as never]}
      onlineUsers={[]}
      onRefresh={() => {}}
      {...callbacks}
    />,
  );
  for (const text of seen) expect(screen.getByText(text)).toBeTruthy();
  for (const text of unseen) expect(screen.queryByText(text)).toBeNull();
  // The last button differs from case to case, so only the number of calls is checked, not which
  // callback was called.
  await fireEvent.press(screen.getAllByRole('button').at(-1) as never);
  const calls = Object.values(callbacks).flatMap(({ mock }) => mock.calls);
  expect(calls).toHaveLength(1);
});

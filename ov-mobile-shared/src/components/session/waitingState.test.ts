/*
 * Checks the two pure functions of the waiting room with tables: which state follows from an
 * appointment and the seconds left, and how a number of seconds reads in words. No clock is
 * involved, as the remaining seconds are passed in.
 */
import { convertSecondsToTimeValue, waitingStateOf } from './waitingState';

const startTime = '2026-12-23T10:00:00Z';
/**
 * Both periods are over, so neither the countdown nor the grace period applies; each row overrides
 * just what it is about.
 */
const late = { toStart: -1, ofGrace: -1, isConnected: true, isLost: false };

test.each([
  ['before the start', { startTime }, { ...late, toStart: 5 }, 'countdown'],
  ['in the five minutes after it', { startTime }, { ...late, ofGrace: 0 }, 'grace'],
  ['after them', { startTime }, late, 'noShowOffer'],
  ['after them without a connection', { startTime }, { ...late, isConnected: false }, 'waiting'],
  ['after a session that broke off', { startTime }, { ...late, isLost: true }, 'connectionLost'],
  [
    'after a refund',
    { startTime, status: 'NO_SHOW', statusChangingAuthority: 'PATIENT' } as const,
    late,
    'refundProcessed',
  ],
  ['for a session without a time', { startTime, instantAppointment: true }, late, 'waiting'],
  ['for a time that can’t be read', { startTime: 'soon' }, late, 'waiting'],
])('knows what to say %s', (_, appointment, times, state) => {
  expect(waitingStateOf({ appointment, ...times })).toBe(state);
});

test.each([
  [3725, '1 hour 2 minutes 5 seconds'],
  [300, '5 minutes'],
  [61, '1 minute 1 second'],
  [90_000, '1 day 1 hour'],
  [0, '0 seconds'],
])('writes %d seconds as %s', (seconds, text) => {
  // 90,000 seconds are 25 hours: one day, and 25 % 24 = 1 hour. Units that count 0 are left out.
  expect(convertSecondsToTimeValue(seconds)).toBe(text);
});

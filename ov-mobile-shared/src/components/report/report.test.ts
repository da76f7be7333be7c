/*
 * Checks the texts of the report with two tables, each row giving an input or a finished text and
 * what is expected.
 */
import { activitiesText, careTeamText, contributionText, getFormattedActivity, pointsText } from './reportTexts';

/**
 * `subscriptionAmount` is left out, so the first case covers an amount that is not known yet.
 */
const counts = {
  careTeamMembers: 0,
  totalBookedAppointments: 0,
  totalPastAppointments: 0,
  groupsJoined: 0,
  completedChatBots: 0,
  totalEducationRead: 0,
};

// These texts are made while the table is built, before a test runs.
it.each([
  [contributionText(counts), ''],
  [contributionText({ ...counts, subscriptionAmount: null }), 'No Monthly Contributions'],
  [contributionText({ ...counts, subscriptionAmount: 12.5 }), '$12.5 per month'],
  [contributionText({ ...counts, subscriptionAmount: 5, subscriptionPaused: true }), 'Contributions paused'],
  [pointsText(), '0 point earned'],
  [pointsText(240), '240 points earned'],
  [careTeamText(1), '1 member'],
  [careTeamText(0), '0 members'],
  [careTeamText(undefined), ''],
  [activitiesText(), ' activities total'],
  [activitiesText(1), '1 activity total'],
])('%j', (text, expected) => expect(text).toBe(expected));

// Only the first `%s` is filled in, `$&` stays as written, and a time without milliseconds is not
// taken for a moment.
it.each([
  ['You read “%s”, %s', 'A kind $& no', 'You read “A kind $& no”, %s'],
  ['Session on %s', '2021-01-05T10:00:00.000Z', 'Session on January 5, 2021'],
  ['Session on %s', '2021-01-05T10:00:00Z', 'Session on 2021-01-05T10:00:00Z'],
  ['You read “%s”', undefined, 'You read “”'],
  ['You read “%s”', null, 'You read “”'],
])('%j with %j', (activityDescription, referenceText, expected) =>
  expect(getFormattedActivity({ activityDescription, referenceText })).toBe(expected),
);

import type { NotificationSettings, PatientProfile, SystemConfig } from '../records.ts';
import { fromNow } from './time.ts';

/** Somebody who has given no more than a nickname. */
export function makeProfile(fields: Partial<PatientProfile> = {}): PatientProfile {
  const userId = fields.userId ?? 'alex';
  return {
    userId,
    connectionId: userId,
    fullName: 'Alex',
    firstName: null,
    lastName: null,
    dob: null,
    gender: null,
    emailAddress: `${userId}@orvanta.test`,
    phoneNumber: null,
    address1: null,
    address2: null,
    city: null,
    state: null,
    zipCode: null,
    emergencyContact: null,
    emergencyPhone: null,
    bio: null,
    profileImage: null,
    joinedDate: fromNow(0),
    pointsEarned: 0,
    allowSessionAnalysis: null,
    isPatientProhibitive: false,
    passedFirstAppointmentFlow: false,
    shortOnBoardingDetail: { needAppointment: false, talkToMatchMaker: false, postOnboardingAttempt: false },
    ...fields,
  };
}

export const makeNotificationSettings = (fields: NotificationSettings = {}): NotificationSettings => ({
  appointmentReminder: true,
  appointmentPreReminder: true,
  appointmentRequested: true,
  appointmentConfirmed: true,
  appointmentCancelled: true,
  appointmentNeedsAction: true,
  appointmentFeedbackCompleted: true,
  groupCreated: true,
  groupMemberAdded: true,
  groupMemberRemoved: true,
  chatMessageReceived: true,
  conversationAssigned: true,
  conversationCompleted: true,
  conversationPendingSince48Hours: true,
  contentAssigned: true,
  contentRead: true,
  contentPendingSince48Hours: true,
  ...fields,
});

const choice = (label: string, isExclusive = false) => ({ label, isExclusive });

export const makeSystemConfig = (fields: Partial<SystemConfig> = {}): SystemConfig => ({
  onboardingGoals: ['Feel calmer', 'Sleep better', 'Drink less or not at all', 'Find somebody to talk to'],
  contexts: [
    choice('A new job or none'),
    choice('A loss'),
    choice('A new baby'),
    choice('A move'),
    choice('None of these', true),
  ],
  usageTimePlan: [choice('Morning'), choice('Afternoon'), choice('Evening'), choice('I don’t know yet', true)],
  connectionSuggestions: [
    choice('A provider'),
    choice('Other members'),
    choice('A support group'),
    choice('Nobody for now', true),
  ],
  ...fields,
});

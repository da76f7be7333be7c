import type { DctCompletion, Id } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { activityOf, noteActivity } from './activities.ts';
import type { Member } from './records.ts';

type Colour = DctCompletion['colorCode'];
const BANDS: [upTo: number, colour: Colour][] = [
  [7, '#77c70b'],
  [11, '#0092f1'],
  [15, '#f18f14'],
];

/** Writes down what other areas tell of the members. */
export function keepJournal(world: World, members: Map<Id, Member>): void {
  const noteFor = (memberId: Id, ...activity: Parameters<typeof activityOf>) => {
    const member = members.get(memberId);
    if (member) noteActivity(member, ...activity);
  };
  world.on('chatbotStarted', ({ memberId, connectionId, name }) =>
    noteFor(memberId, 'CONVERSATION_ASSIGNED', name, connectionId),
  );
  world.on('chatbotCompleted', ({ memberId, connectionId, name }) =>
    noteFor(memberId, 'CONVERSATION_COMPLETED', name, connectionId),
  );
  for (const [happening, action] of [
    ['appointmentBooked', 'APPOINTMENT_SCHEDULED'],
    ['appointmentCompleted', 'APPOINTMENT_COMPLETED'],
  ] as const)
    world.on(happening, ({ memberId, appointment }) =>
      members.get(memberId)?.activities.unshift({
        ...activityOf(action, appointment.startTime, appointment.appointmentId),
        activityDetail: {
          name: appointment.participantName,
          ...(appointment.participantImage && { profilePicture: appointment.participantImage }),
          serviceName: appointment.serviceName,
          serviceDuration: appointment.serviceDuration,
          startText: appointment.startTime,
          endText: appointment.endTime,
        },
      }),
    );
  world.on('questionnaireCompleted', ({ memberId, dctId, title, score, answers }) => {
    const member = members.get(memberId);
    if (!member) return;
    const known = member.questionnaires.find((one) => one.dctId === dctId);
    const questionnaire = known ?? { dctId, title, scorable: true, completions: [] };
    if (!known) member.questionnaires.unshift(questionnaire);
    questionnaire.completions.unshift({
      refId: `${dctId}-${questionnaire.completions.length + 1}`,
      score,
      dctCompletionDate: new Date().toISOString(),
      colorCode: BANDS.find(([upTo]) => score <= upTo)?.[1] ?? '#e03c3c',
      answers,
    });
    noteActivity(member, 'DCT_COMPLETED', title, dctId);
  });
}

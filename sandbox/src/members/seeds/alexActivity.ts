/*
 * Builds one member's past for the sandbox: an activity feed and the questionnaires filled in over
 * the same months. Every time is an offset from the moment of the call, so the data never grows
 * stale and each call returns fresh objects. In the feed the helpers build on each other: a plain
 * entry, then one about a person, then one about a session with that person. The two lists are
 * tied together by hand through ids and times: "What helps you" was completed 2000 hours ago in
 * the feed and 83 days ago in its newest completion.
 */
import { groupIds, personById } from 'ov-mobile-shared/src/api/examples/people.ts';
import { DAY, fromNow, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { ActivityAction, DctCompletion, Id } from 'ov-mobile-shared/src/api/records.ts';
import { activityOf } from '../activities.ts';
import type { Activity, Questionnaire } from '../records.ts';

/** Newest first: every kind there is, hours ago. Signing in adds one more. */
export function activities(): Activity[] {
  // activityTime comes after the spread so that it replaces whatever time activityOf gave. Hours
  // may be fractions: 50.2 puts the start of a questionnaire twelve minutes before its completion
  // at 50.
  const one = (hours: number, action: ActivityAction, text?: string, reference: Id | null = null) => ({
    ...activityOf(action, text, reference),
    activityTime: fromNow(-hours * HOUR),
  });
  // The person's name becomes the entry's text and the id its reference. A null picture is turned
  // into undefined, which JSON leaves out.
  const person = (hours: number, action: ActivityAction, id: Id) => {
    const { name, designation, picture } = personById(id);
    const activityDetail = { name, designation, profilePicture: picture ?? undefined };
    return { ...one(hours, action, name, id), activityDetail };
  };
  // hours counts back to the activity, while start is signed and counts forward to the session.
  // With 20 and 28 the session was booked 20 hours ago and begins 28 hours from now; with 100 and
  // -101 it began 101 hours ago and was completed as its 60 minutes ended.
  const session = (hours: number, action: ActivityAction, id: Id, start: number) => {
    const startText = fromNow(start * HOUR);
    const activity = person(hours, action, id);
    // referenceText follows the spread, so the start time takes the place of any text that person
    // left there. The detail is spread again to keep name and picture.
    return {
      ...activity,
      referenceText: startText,
      activityDetail: {
        ...activity.activityDetail,
        serviceName: 'Individual therapy',
        serviceDuration: 60,
        startText,
        endText: new Date(Date.parse(startText) + 60 * MINUTE).toISOString(),
      },
    };
  };
  // Nothing sorts these rows, so a new one has to go where its hours fit.
  return [
    one(3, 'CONTENT_BOOKMARKED', 'article-a-kind-no', 'article-a-kind-no'),
    one(5, 'CONTENT_MARKED_AS_COMPLETE', 'article-ten-minutes-outside', 'article-ten-minutes-outside'),
    session(20, 'APPOINTMENT_SCHEDULED', 'maya-okafor', 28),
    one(26, 'JOINED_GROUP_SESSION', 'Sober Sundays', groupIds.soberSundays),
    one(50, 'DCT_COMPLETED', 'How have you been?', 'dct-how-have-you-been'),
    one(50.2, 'DCT_STARTED', 'How have you been?', 'dct-how-have-you-been'),
    one(72, 'CONVERSATION_ASSIGNED', 'All questions', 'bot-all-questions'),
    session(100, 'APPOINTMENT_COMPLETED', 'maya-okafor', -101),
    one(120, 'CONTENT_REMOVED_BOOKMARKED', 'article-how-to-say-it', 'article-how-to-say-it'),
    person(150, 'CONNECTED', 'jonah'),
    one(190, 'LOGIN'),
    one(195, 'JOINED_GROUP_SESSION', 'Evening Walkers', groupIds.eveningWalkers),
    one(200, 'CONTENT_MARKED_AS_COMPLETE', 'article-a-craving-is-a-wave', 'article-a-craving-is-a-wave'),
    one(240, 'CONVERSATION_COMPLETED', 'Mood diary', 'bot-mood-diary'),
    one(300, 'JOINED_GROUP', 'Quiet Courage', groupIds.quietCourage),
    one(330, 'LEFT_GROUP', 'Book and Tea', groupIds.bookAndTea),
    person(1000, 'DISCONNECTED', 'carla-moss'),
    one(1010, 'CONTENT_MARKED_AS_COMPLETE', 'article-start-smaller', 'article-start-smaller'),
    person(1500, 'CONNECTED', 'ines-laurent'),
    one(1920, 'CONVERSATION_COMPLETED', 'Breathing', 'bot-breathing'),
    one(2000, 'DCT_COMPLETED', 'What helps you', 'dct-what-helps-you'),
    one(6000, 'LOGIN'),
  ];
}

type Colour = DctCompletion['colorCode'];

const answers = (...pairs: [question: string, answer: string][]) =>
  pairs.map(([question, answer]) => ({ question, answer }));

export function questionnaires(): Questionnaire[] {
  // The first two answers follow from the score: 5 gives "Most days" and "Quite well", 8 gives
  // "Some days" and "Quite well", 12 gives "Some days" and "Badly". The colour is passed in by
  // hand and not checked against the score.
  const completion = (refId: Id, days: number, score: number, colorCode: Colour) => ({
    refId,
    score,
    colorCode,
    dctCompletionDate: fromNow(-days * DAY),
    answers: answers(
      ['How often did you feel calm?', score < 8 ? 'Most days' : 'Some days'],
      ['How well did you sleep?', score < 12 ? 'Quite well' : 'Badly'],
      ['What would help you most this week?', 'An evening without plans'],
    ),
  });
  const plain = (name: string, days: number, score: number, colorCode: Colour): Questionnaire => {
    // Each run of other characters becomes one hyphen: "Stress at work" gives dct-stress-at-work.
    // A name that ends in a question mark would end in a hyphen too.
    const dctId = `dct-${name.toLowerCase().replace(/\W+/g, '-')}`;
    return { dctId, title: name, scorable: true, completions: [completion(`${dctId}-1`, days, score, colorCode)] };
  };
  // Completions stand newest first, and the number at the end of refId falls with age: 5 is two
  // days old, 1 is 120.
  return [
    {
      dctId: 'dct-how-have-you-been',
      title: 'How have you been?',
      scorable: true,
      completions: [
        completion('how-have-you-been-5', 2, 5, '#77c70b'),
        completion('how-have-you-been-4', 30, 8, '#0092f1'),
        completion('how-have-you-been-3', 61, 12, '#f18f14'),
        completion('how-have-you-been-2', 92, 18, '#e03c3c'),
        completion('how-have-you-been-1', 120, 14, '#f18f14'),
      ],
    },
    {
      dctId: 'dct-what-helps-you',
      title: 'What helps you',
      scorable: false,
      completions: [
        completion('what-helps-you-2', 83, 0, '#0092f1'),
        completion('what-helps-you-1', 200, 0, '#0092f1'),
      ],
    },
    plain('Sleep', 9, 7, '#77c70b'),
    plain('Worry', 14, 11, '#f18f14'),
    plain('Mood', 20, 9, '#0092f1'),
    plain('Cravings', 25, 4, '#77c70b'),
    plain('Energy', 33, 13, '#f18f14'),
    plain('Company', 41, 6, '#77c70b'),
    plain('Stress at work', 55, 16, '#e03c3c'),
    plain('Self-esteem', 70, 10, '#0092f1'),
    plain('Eating', 88, 5, '#77c70b'),
    plain('Pain', 101, 8, '#0092f1'),
  ];
}

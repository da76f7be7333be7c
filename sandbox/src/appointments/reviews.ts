/*
 * Holds the reviews to start with and answers what is asked about a provider's reviews. The seeds
 * become one list per provider, with dates counted back from the present. Reading goes through
 * reviewsOf, which leaves out the link to the appointment, and ratingOf works on its result, so
 * the average and the list rest on the same reviews. The average is worked out anew on each call,
 * and a review that was just added counts at once.
 */
import { DAY, fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, ProviderReview } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import type { Review } from './records.ts';

/**
 * The keys have to be provider ids, or the reviews are not found; being plain strings, they aren't
 * checked by the compiler. The place in a list decides the date: the first review is 3 days old,
 * the second 12, the third 21, so a new one at the top makes all below it older. An entry without
 * words still counts with its stars.
 */
const texts: Record<string, [rating: number, publicComment: string][]> = {
  'maya-okafor': [
    [5, 'I felt heard from the first minute.'],
    [5, 'Maya remembers things I said weeks ago.'],
    [5, 'Clear, warm, and never in a hurry.'],
    [5, 'I sleep again. I did not think I would write that this year.'],
    [5, 'She gives me one thing to try, not ten.'],
    [5, ''],
    [5, 'I was nervous about video. After five minutes I forgot about it.'],
    [5, 'She asked what I was proud of. Nobody had asked me that in years.'],
    [5, 'Patient with me when I was not.'],
    [5, 'A good mix of listening and doing.'],
    [5, 'I laugh in our sessions. That helps as much as the rest.'],
    [5, 'Always on time, always prepared.'],
    [5, 'She explained why my worry gets loud at night, and what to do then.'],
    [5, 'My partner noticed the difference before I did.'],
    [5, 'No judgment at all.'],
    [5, 'The little experiments between sessions are gold.'],
    [5, 'I could finally say it out loud.'],
    [5, 'Kind and honest at once.'],
    [5, 'Helped me through the first month, one day at a time.'],
    [5, 'I leave with a lighter head, every time.'],
    [5, 'She never makes me feel like a case.'],
    [5, 'Worth every minute.'],
    [5, 'If you are unsure, have the first conversation. I am glad I did.'],
  ],
  'daniel-reyes': [
    [5, 'Explains everything twice if I need it.'],
    [4, 'Careful and thorough. Appointments can run a little late.'],
    [4, 'We changed the dose slowly, and he called to ask how it went.'],
    [4, 'Good answers to all my questions.'],
    [4, ''],
  ],
  'ines-laurent': [
    [4, 'I got more done in a week than in the month before.'],
    [3, 'Good ideas, a bit fast for me. We slowed down, and it got better.'],
    [3, 'Practical and friendly.'],
    [3, ''],
    [3, 'Fine for planning. For the deeper things I see a therapist.'],
    [3, 'Quick to answer messages.'],
    [3, 'Helpful worksheets.'],
    [3, 'Nice, though I would have liked more time to talk.'],
    [3, 'Does what it says.'],
    [3, 'I kept two of the five habits. I call that a win.'],
  ],
  'tomasz-nowak': [
    [5, 'He filled in the housing form with me, line by line.'],
    [5, 'Calm when everything around me was not.'],
  ],
  'priya-raman': [
    [5, 'She let me be quiet. That was what I needed.'],
    [4, 'Gentle, and still gets to the point.'],
    [5, 'I can say my brother’s name again without falling apart.'],
  ],
  'leila-haddad': [
    [5, 'Found the right therapist for me on the second try.'],
    [5, 'I did not know what to ask for. She did.'],
  ],
  'owen-carter': [[4, 'Easy to talk to.']],
};

/** By provider, newest first. */
export const seedReviews = (): Map<Id, Review[]> =>
  new Map(
    Object.entries(texts).map(([providerId, reviews]) => [
      providerId,
      reviews.map(([rating, publicComment], index) => ({
        rating,
        publicComment,
        createdAt: fromNow(-(3 + index * 9) * DAY),
      })),
    ]),
  );

/**
 * The appointmentId serves to replace a review and stays inside. Each review is copied without it,
 * in the stored order, and an unknown provider gets an empty list.
 */
export const reviewsOf = (world: World, providerId: Id): ProviderReview[] =>
  (world.appointments.reviews.get(providerId) ?? []).map(({ appointmentId, ...review }) => review);

/** The average to one decimal; nothing as long as nobody has said anything. */
export function ratingOf(world: World, providerId: Id): { combinedRating?: number; totalReviews?: number } {
  const reviews = reviewsOf(world, providerId);
  // Without this, the division below would be zero by zero and the average NaN.
  if (reviews.length === 0) return {};
  const sum = reviews.reduce((total, { rating }) => total + rating, 0);
  // Multiplying by ten before rounding keeps one decimal. For priya-raman the sum is 14 over 3
  // reviews: 4.667 becomes 46.67, then 47, then 4.7.
  return { combinedRating: Math.round((sum / reviews.length) * 10) / 10, totalReviews: reviews.length };
}

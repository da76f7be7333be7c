// Card numbers become tokens here. Neither the number nor the security code is kept.

import { randomUUID } from 'node:crypto';
import express, { Router } from 'express';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { mayFail } from '../core/failures.ts';
import { worldOf } from '../core/worlds.ts';
import type { Card } from './records.ts';

const DECLINED = '4000000000000002';
const WITHOUT_FUNDS = '4000000000000341';
const brands: [start: RegExp, brand: string][] = [
  [/^4/, 'Visa'],
  [/^(5[1-5]|2[2-7])/, 'Mastercard'],
  [/^3[47]/, 'American Express'],
  [/^6/, 'Discover'],
];

/** Every second digit from the right counts twice; the sum of all digits ends in 0. */
const isCardNumber = (number: string) =>
  number.length >= 12 &&
  [...number].reverse().reduce((sum, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
    0;

/** The card behind the form's fields, or what is wrong with it. */
function readCard(fields: Record<string, unknown>): Card | string {
  const field = (name: string) => String(fields[`card[${name}]`] ?? '').trim();
  const number = field('number');
  const brand = brands.find(([start]) => start.test(number))?.[1];
  const [month, year] = [Number(field('exp_month')), 2000 + (Number(field('exp_year')) % 100)];
  const now = new Date();
  if (number.length > 16) return 'The card number is longer than the maximum supported length of 16.';
  if (!/^\d+$/.test(number) || !brand || !isCardNumber(number)) return 'Your card number is incorrect.';
  if (!(month >= 1 && month <= 12)) return 'Your card’s expiration month is invalid.';
  if (!(year * 12 + month > now.getFullYear() * 12 + now.getMonth())) return 'Your card’s expiration year is invalid.';
  if (!/^\d{3,4}$/.test(field('cvc'))) return 'Your card’s security code is invalid.';
  if (number === DECLINED) return 'Your card was declined.';
  return {
    brand,
    last4: number.slice(-4),
    cardHolderName: field('name'),
    expiryMonth: month,
    expiryYear: year,
    refusesCharges: number === WITHOUT_FUNDS,
  };
}

/** The card service: `POST /v1/tokens`, form-encoded, with the publishable key. */
export const cardsRouter = Router();
cardsRouter.use(
  mayFail(['CARD_TOKEN'], (failure, response) => {
    const [status, message] = failure.kind === 'refusal' ? [402, failure.text] : [failure.status, 'An error occurred.'];
    response.status(status).json({ error: { message } });
  }),
);
cardsRouter.post('/v1/tokens', express.urlencoded(), (request, response) => {
  const fail = (status: number, message: string) => response.status(status).json({ error: { message } });
  if (!/^Bearer \S/.test(request.headers.authorization ?? '')) return fail(401, 'You did not provide an API key.');
  const card = readCard(request.body ?? {});
  if (typeof card === 'string') return fail(402, card);
  const id: Id = `tok_${randomUUID()}`;
  worldOf(request).billing.cardTokens.set(id, card);
  return response.json({ id });
});

import type { EndpointName } from 'ov-mobile-shared/src/api/endpoints.ts';
import { withNulls } from './nulls.ts';
import type { World } from './world.ts';

/** These come even when they are empty: the app tells by them what is known. */
const NEVER_LEFT_OUT = ['amountRefunded', 'marker'];

/** The answer of an endpoint as this world's back end writes it. */
export function written({ trouble }: World, name: EndpointName, answer: unknown): unknown {
  const whole = trouble.nulls ? withNulls(answer, 'Contract', name, 'reply') : answer;
  return trouble.sparse ? withoutEmpties(whole) : whole;
}

const isEmpty = (value: unknown) => value === null || value === '' || (Array.isArray(value) && value.length === 0);

function withoutEmpties(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutEmpties);
  if (typeof value !== 'object' || !value) return value;
  const fields = Object.entries(value).filter(([name, field]) => NEVER_LEFT_OUT.includes(name) || !isEmpty(field));
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutEmpties(field)]));
}

import type { Body, Payload, Query } from 'ov-mobile-shared/src/api/contract.ts';
import type { ApiEndpoints, EndpointName } from 'ov-mobile-shared/src/api/endpoints.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import type { StoredFile, World } from './world.ts';

type Placeholders<Path> = Path extends `${string}{${infer Name}}${infer Rest}` ? Name | Placeholders<Rest> : never;

/** A request as its handler sees it. The body has the contract's type but comes from outside: `check` it. */
export interface Call<N extends EndpointName> {
  world: World;
  /** Who asks. Empty only where an endpoint is open to everybody and no valid token came. */
  memberId: Id;
  /** With which the request came. */
  token: string;
  params: Record<Placeholders<(typeof ApiEndpoints)[N]['path']>, string>;
  /** Query values travel as text. */
  query: Partial<Record<keyof Query<N>, string>>;
  /** Of a form: its text fields, JSON ones as what they hold. */
  body: Body<N>;
  /** The file of a form. */
  file: StoredFile | undefined;
  /** Where the page that asks stands, else the app's own address. */
  origin: string;
  /** Sends a new token with the reply. */
  renewToken(token: string): void;
}

/** One function for each endpoint; it gives the payload or refuses. */
export type Handlers = { [N in EndpointName]: (call: Call<N>) => Payload<N> | Promise<Payload<N>> };

/** One page of a list; pages count from 0. */
export function pageOf<T>(list: T[], page: string | undefined, size: string | undefined): T[] {
  const length = wholeNumber(size, 10);
  return list.slice(wholeNumber(page, 0) * length, (wholeNumber(page, 0) + 1) * length);
}

function wholeNumber(text: string | undefined, otherwise: number): number {
  const number = Number(text || Number.NaN);
  return Number.isInteger(number) && number >= 0 ? number : otherwise;
}

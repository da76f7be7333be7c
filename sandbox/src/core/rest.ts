/*
 * Serves the endpoint table over HTTP. A request passes the JSON reader and the check for a
 * planned failure, then answer finds its world and member, calls the handler and sends what comes
 * back. Handlers and helpers refuse by throwing, and refusals turns the error into a reply, so it
 * has to be mounted behind this router.
 */
import express, { type ErrorRequestHandler, type Request, type Response, Router } from 'express';
import { ApiEndpoints, type EndpointName } from 'ov-mobile-shared/src/api/endpoints.ts';
import { makeErrorReply } from 'ov-mobile-shared/src/api/examples/errors.ts';
import { mayFail } from './failures.ts';
import { readForm } from './forms.ts';
import { written } from './habits.ts';
import type { Call, Handlers } from './handlers.ts';
import { Fault, Refusal, refuse } from './refusal.ts';
import { readToken } from './tokens.ts';
import { worldOf } from './worlds.ts';

/** These answer without a valid token too. */
const OPEN: EndpointName[] = ['MAGIC_LOGIN', 'SUICIDAL_CRITERIA', 'GET_PATIENT_ON_BOARDING_GOALS', 'DIRECT_LINE'];
/**
 * A NOT_FOUND refusal goes out with status 200, and only its body tells of the error. Status 404
 * is left to unknown paths and planned faults.
 */
const HTTP_STATUS = { UNAUTHORIZED: 401, VALIDATION_FAILURE: 400, NOT_FOUND: 200 } as const;

/** Where the page that asks stands, else the app's own address. */
export function originOf({ headers: { origin, host } }: Request): string {
  // Pages without an address of their own say "null".
  return origin && origin !== 'null' ? origin : `http://${host}`;
}

/** All endpoints of the table, literal paths before those with placeholders. */
export function restRouter(handlers: Handlers): Router {
  const router = Router({ caseSensitive: true });
  // Broken JSON or a body above the limit fails here with a status below 500, which refusals
  // answers as a VALIDATION_FAILURE.
  router.use('/rest', express.json({ limit: '5mb' }));
  // Counts the pieces between braces: "/a/b" gives 1 and "/a/{id}" gives 2. Express takes the
  // first route that fits, so "/a/:id" would otherwise catch "/a/b".
  const placeholders = (name: EndpointName) => ApiEndpoints[name].path.split('{').length;
  const names = (Object.keys(ApiEndpoints) as EndpointName[]).sort((a, b) => placeholders(a) - placeholders(b));
  for (const name of names) {
    const { method, path } = ApiEndpoints[name];
    // Which call belongs to which handler is checked where the table of handlers is made.
    const handler = handlers[name] as (call: Call<EndpointName>) => unknown;
    // One path lacks its slash: the app asks for "/resttokens/generate".
    const address = `/rest${path.replace(/\{(\w+)\}/g, ':$1')}`;
    // Two names may stand for one address.
    const twins = names.filter((one) => ApiEndpoints[one].path === path && ApiEndpoints[one].method === method);
    // The first route registered for an address answers it, so mayFail gets the names of all
    // twins. The promise of answer is returned, so that a rejection can reach the error handler.
    router[method.toLowerCase() as 'get'](address, mayFail(twins, sayFailure), (request, response) =>
      answer(name, handler, request, response),
    );
  }
  // Has to stay behind the loop, or it would answer before the endpoints do.
  router.use('/rest', ({ originalUrl }, response) => {
    response.status(404).json({ status: 404, error: 'Not Found', path: originalUrl });
  });
  return router;
}

const sayFailure: Parameters<typeof mayFail>[1] = (failure, response) => {
  // Thrown like a handler's own refusal, so both take the same way through refusals.
  if (failure.kind === 'refusal') return refuse(failure.text, failure.code);
  const { status } = failure;
  const fault = status === 404 ? { error: 'Not Found', path: response.req.path } : { message: 'Fault' };
  return response.status(status).json({ status, ...fault });
};

async function answer(
  name: EndpointName,
  handler: (call: Call<EndpointName>) => unknown,
  request: Request,
  response: Response,
): Promise<void> {
  const world = worldOf(request);
  const token = request.headers.authorization?.replace(/^Bearer /i, '') ?? '';
  const owner = readToken(token)?.memberId ?? '';
  // One key signs the tokens of all worlds, but members belong to one world. A valid token of
  // somebody who signed up elsewhere, or before a reset, therefore counts as signed out.
  const memberId = world.members.byId.has(owner) ? owner : '';
  if (!memberId && !OPEN.includes(name)) refuse('Please sign in again.', 'UNAUTHORIZED');

  // Read only after the sign-in check, so a refused upload is not taken in.
  const form = request.is('multipart/form-data') ? await readForm(request) : undefined;
  const payload = await handler({
    world,
    memberId,
    token,
    params: request.params as Call<EndpointName>['params'],
    query: Object.fromEntries(new URL(request.url, 'http://localhost').searchParams),
    body: form?.body ?? request.body ?? {},
    file: form?.file,
    origin: originOf(request),
    // Sets a header, so a handler must call it before its result is sent.
    renewToken: (renewed) => response.setHeader('authorization', renewed),
  });
  response.set('cache-control', 'no-store').json(written(world, name, payload));
}

/** Turns whatever was thrown into an answer. */
export const refusals: ErrorRequestHandler = (error, request, response, _next) => {
  // Status and headers are already out and cannot become an error reply, so the connection is cut.
  if (response.headersSent) return response.destroy();
  // Errors without a status compare as false here and go on to the cases below.
  if (error instanceof Refusal || error?.status < 500) {
    const { code, message } =
      error instanceof Refusal ? error : new Refusal('The request could not be read.', 'VALIDATION_FAILURE');
    return response.status(HTTP_STATUS[code]).json(makeErrorReply(message, code));
  }
  if (error instanceof Fault) return response.status(500).json({ status: 500, message: error.message });
  console.error(`${request.method} ${request.path}:`, error);
  return response.status(500).json({ status: 500, message: 'The sandbox failed. Its console says why.' });
};

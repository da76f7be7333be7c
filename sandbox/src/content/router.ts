/*
 * Answers queries for the library's entries over HTTP, and gives each error the same JSON shape.
 * The order of registration matters: the step for failures that were set comes before the route,
 * and the 404 answer comes last, for whatever no route has taken. The route itself checks the
 * token, then the world's troubles, and then hands the query to `findEntries`.
 */
import { Router } from 'express';
import { mayFail } from '../core/failures.ts';
import { withNulls } from '../core/nulls.ts';
import { Refusal } from '../core/refusal.ts';
import { worldOf } from '../core/worlds.ts';
import { findEntries } from './entries.ts';
import type { Entry } from './library.ts';

/** The content service: its answers and its errors. */
export const contentRouter = Router();
contentRouter.use(
  mayFail(['CONTENT_QUERY'], (failure, response) => {
    // A refusal brings its own text; other kinds bring a status and get a fixed message.
    const [status, message] = failure.kind === 'refusal' ? [400, failure.text] : [failure.status, 'Server error'];
    response.status(status).json({ sys: { type: 'Error', id: 'Failure' }, message });
  }),
);
contentRouter.get('/spaces/:space/environments/:environment/entries', async (request, response) => {
  const refusal = (status: number, id: string, message: string) =>
    response.status(status).json({ sys: { type: 'Error', id }, message });
  // Comes before the trouble below, so a request without a token gets 401 even while the service
  // is down.
  if (!/^Bearer \S/.test(request.headers.authorization ?? ''))
    return refusal(401, 'AccessTokenInvalid', 'The access token you sent could not be found or is invalid.');
  const { trouble } = worldOf(request);
  if (trouble.contentDown) return refusal(503, 'ServerError', 'The content service is down.');
  try {
    // `request.url` holds just path and query, and `URL` needs a base to parse it. The base is not
    // used further.
    const { searchParams } = new URL(request.url, 'http://localhost');
    const found = await findEntries(searchParams, request.headers.host ?? '');
    if (!trouble.nulls) return response.json(found);
    const written = ({ sys, fields }: Entry) => ({
      sys,
      fields: withNulls(fields, 'ContentTypes', sys.contentType.sys.id),
    });
    // Linked entries are rewritten like the items; the other includes stay as found.
    const includes = { ...found.includes, Entry: found.includes.Entry.map(written) };
    return response.json({ ...found, items: found.items.map(written), includes });
  } catch (error) {
    // Anything but a `Refusal` is no fault of the query and is thrown on.
    if (error instanceof Refusal) return refusal(400, 'BadRequest', error.message);
    throw error;
  }
});
contentRouter.use((_, response) => {
  response.status(404).json({ sys: { type: 'Error', id: 'NotFound' }, message: 'There are only entries here.' });
});

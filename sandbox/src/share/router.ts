import { randomBytes } from 'node:crypto';
import express, { Router } from 'express';
import type { ShareRequest } from 'ov-mobile-shared/src/api/records.ts';
import { mayFail } from '../core/failures.ts';
import { check, refuse } from '../core/refusal.ts';
import { worldOf } from '../core/worlds.ts';
import { contentSecurityPolicy, pageOf } from './page.ts';
import { lost, subjectOf } from './subject.ts';

/** Makes share links and shows what stands behind them. */
export const shareRouter = Router();
shareRouter.use(express.json());

const sayFailure: Parameters<typeof mayFail>[1] = (failure, response) =>
  failure.kind === 'refusal'
    ? refuse(failure.text, failure.code)
    : response.status(failure.status).json({ status: failure.status, message: 'Fault' });

shareRouter.post('/', mayFail(['SHARE_LINK'], sayFailure), (request, response) => {
  const shared = request.body as ShareRequest;
  check(shared, { identifier: '', linkProperties: {}, controlParams: { $content_type: '' } });
  const code = randomBytes(5).toString('base64url');
  worldOf(request).shares.set(code, shared);
  response.json({ url: `http://${request.headers.host}/s/${code}` });
});

shareRouter.get('/:code', async (request, response) => {
  const world = worldOf(request);
  const shared = world.shares.get(request.params.code);
  response.status(shared ? 200 : 404).set('content-security-policy', contentSecurityPolicy);
  response.send(pageOf(shared ? await subjectOf(world, shared) : lost));
});

import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { call } from 'typed-redux-saga';
import { LIVE_CHAT_DELIVER, LIVE_CHAT_MESSAGE_FAILED, type LIVE_CHAT_SEND_ATTACHMENT } from '../chat/actionTypes';
import { FILE_NOT_SENT } from '../chat/deliver';
import type { ActionOf } from '../core/actions';
import { outside, put, type Saga, showError } from '../core/effects';

/** Brings a picked file to the media store, and then into its chat. */
export function* uploadAttachment({ payload }: ActionOf<typeof LIVE_CHAT_SEND_ATTACHMENT>): Saga {
  const { ProfileService } = yield* outside();
  const { message, channelUrl } = payload;
  const { fileMeta } = message;
  if (!fileMeta) return;
  const name = storedName(fileMeta.name ?? '');
  const file = { uri: fileMeta.url, type: fileMeta.type, name };
  const failed = function* (toast: string) {
    yield* showError(toast);
    yield* put({ type: LIVE_CHAT_MESSAGE_FAILED, payload });
  };

  let reply: Awaited<ReturnType<typeof ProfileService.s3Upload>>;
  try {
    reply = yield* call(() => ProfileService.s3Upload({ contentType: file.type, prefix: `chatMedia/${name}`, file }));
  } catch (error) {
    console.warn(error);
    return yield* failed(FILE_NOT_SENT);
  }
  const location = isErrorReply(reply) ? undefined : reply.postResponse?.location;
  if (!location) return yield* failed('Media storage service failed to upload attachment');
  const stored = { ...message, failed: false, fileMeta: { ...fileMeta, location, progress: 100 } };
  yield* put({ type: LIVE_CHAT_DELIVER, payload: { message: stored, channelUrl } });
}

/** The file's own name with the time in it. A picker may give a whole path: only its last part counts. */
function storedName(path: string): string {
  const name = path.split(/[\\/]/).at(-1) ?? '';
  const dot = name.lastIndexOf('.');
  return `${name.slice(0, Math.max(dot, 0))}${Date.now()}.${name.slice(dot + 1)}`;
}

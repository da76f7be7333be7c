import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { call } from 'typed-redux-saga';
import {
  LIVE_CHAT_MEDIA_FAILED,
  LIVE_CHAT_MEDIA_UPLOAD_PROGRESS,
  LIVE_CHAT_MEDIA_UPLOADED,
  type LIVE_CHAT_SEND_ATTACHMENT,
} from '../chat/actionTypes';
import type { ActionOf } from '../core/actions';
import { outside, put, type Saga } from '../core/effects';

/** Brings a picked file to the media store; the live chat then sends word of it. */
export function* uploadAttachment({ payload }: ActionOf<typeof LIVE_CHAT_SEND_ATTACHMENT>): Saga {
  const { AlertUtil, ProfileService } = yield* outside();
  const { _id, channel, file } = payload;
  const name = storedName(file.name);
  const request = { contentType: file.type, prefix: `chatMedia/${name}`, file: { ...file, name } };
  const failed = function* (toast: string) {
    AlertUtil.showErrorMessage(toast);
    yield* put({ type: LIVE_CHAT_MEDIA_FAILED, payload: { _id, channelUrl: channel.channelUrl } });
  };

  let reply: Awaited<ReturnType<typeof ProfileService.s3Upload>>;
  try {
    reply = yield* call(() => ProfileService.s3Upload(request));
  } catch (error) {
    console.warn(error);
    return yield* failed('Unable to send attachment');
  }
  yield* put({ type: LIVE_CHAT_MEDIA_UPLOAD_PROGRESS, payload: { ...payload, progress: 100 } });
  const location = isErrorReply(reply) ? undefined : reply.postResponse?.location;
  if (!location) return yield* failed('Media storage service failed to upload attachment');
  yield* put({
    type: LIVE_CHAT_MEDIA_UPLOADED,
    payload: { channelUrl: channel.channelUrl, _id, type: file.type, location },
  });
}

/** The file's own name with the time in it. A picker may give a whole path: only its last part counts. */
function storedName(path: string): string {
  const name = path.split(/[\\/]/).at(-1) ?? '';
  const dot = name.lastIndexOf('.');
  return `${name.slice(0, Math.max(dot, 0))}${Date.now()}.${name.slice(dot + 1)}`;
}

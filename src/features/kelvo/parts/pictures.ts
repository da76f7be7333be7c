import type { Key } from 'ov-mobile-shared/src/api/records';
import { S3_BUCKET_LINK } from 'ov-mobile-shared/src/constants/services';

/** A picture that the programme's records name by its media key. */
export const mediaPicture = (key: Key | '' | null | undefined) => (key ? { uri: S3_BUCKET_LINK + key } : undefined);

import { checkPermission } from '../platform/permissions';

/** Whether a video session can start at once: camera and microphone are allowed. Asks the member nothing. */
export async function isTelehealthConfigured(): Promise<boolean> {
  const checks = await Promise.allSettled([checkPermission('camera'), checkPermission('microphone')]);
  return checks.every((check) => check.status === 'fulfilled' && check.value === 'granted');
}

import { useEffect, useRef, useState } from 'react';
import {
  checkPermission,
  type PermissionStatus,
  requestPermission,
  watchPermissions,
} from '../../platform/permissions';

type Device = 'camera' | 'microphone';
type Status = Record<Device, PermissionStatus>;

const check = async (device: Device) => checkPermission(device).catch((): PermissionStatus => 'unavailable');

/** Which permission a video session still lacks, as it stands at any moment; no step while that is not known yet. */
export function useSessionPermissions() {
  const [status, setStatus] = useState<Status>();
  const [blocked, setBlocked] = useState<Partial<Record<Device, boolean>>>({});
  /** The system's question is open: its answer alone counts. */
  const isAsking = useRef(false);
  /** The app may come to the front a moment after the answer. */
  const answeredAt = useRef(0);

  useEffect(() => {
    const isAnswered = () => isAsking.current || Date.now() - answeredAt.current < 500;
    const read = async () => {
      if (isAnswered()) return;
      const [camera, microphone] = await Promise.all([check('camera'), check('microphone')]);
      if (isAnswered()) return;
      setStatus({ camera, microphone });
      setBlocked({ camera: camera === 'blocked', microphone: microphone === 'blocked' });
    };
    void read();
    return watchPermissions(() => void read());
  }, []);

  const request = async (device: Device) => {
    if (isAsking.current) return;
    isAsking.current = true;
    const answer = await requestPermission(device).catch((): PermissionStatus => 'unavailable');
    setStatus((before) => before && { ...before, [device]: answer });
    setBlocked((before) => ({ ...before, [device]: answer === 'denied' || answer === 'blocked' }));
    isAsking.current = false;
    answeredAt.current = Date.now();
  };

  const missing = status && (['camera', 'microphone'] as const).find((device) => status[device] !== 'granted');
  return {
    step: status && (missing ?? ('done' as const)),
    /** Only the settings can give it. */
    isBlocked: !!missing && !!blocked[missing],
    request,
  };
}

import type { NotificationSetting, NotificationSettings } from 'ov-mobile-shared/src/api/records';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ask } from '../../services/ask';
import { NotificationSettingsService } from '../../services/NotificationSettingsService';

type Change = Partial<NotificationSettings>;

/**
 * What the member wants to be notified of. Each change goes out on top of what the back end took last, one after the
 * other; one that is refused goes back.
 */
export function useNotificationSettings() {
  const [saved, setSaved] = useState<NotificationSettings>();
  const [changes, setChanges] = useState<Change[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed' | undefined>('loading');
  const taken = useRef<NotificationSettings>(undefined);
  const waiting = useRef<Change[]>([]);
  const isSaving = useRef(false);

  const load = useCallback(async () => {
    setStatus('loading');
    const settings = await ask(NotificationSettingsService.getNotificationSettings);
    if (settings) {
      taken.current = withoutNulls(settings);
      setSaved(taken.current);
    }
    setStatus(settings ? undefined : 'failed');
  }, []);
  useEffect(() => {
    load();
  }, [load]);

  const show = () => setChanges([...waiting.current]);

  const save = async () => {
    for (let next = waiting.current[0]; next; next = waiting.current[0]) {
      const wanted = { ...taken.current, ...next } as NotificationSettings;
      const isTaken = await ask(() => NotificationSettingsService.updateNotificationSettings(wanted));
      // Without an answer it may have been taken all the same.
      const held = isTaken ? wanted : await ask(NotificationSettingsService.getNotificationSettings, () => {});
      if (held) taken.current = withoutNulls(held);
      waiting.current.shift();
      setSaved(taken.current);
      show();
    }
  };

  const change = async (key: NotificationSetting, isOn: boolean) => {
    waiting.current.push({ [key]: isOn });
    show();
    if (isSaving.current) return;
    isSaving.current = true;
    await save();
    isSaving.current = false;
  };

  return {
    settings: saved && { ...saved, ...Object.assign({}, ...changes) },
    status,
    load,
    change,
  };
}

const withoutNulls = (settings: NotificationSettings) =>
  Object.fromEntries(Object.entries(settings).map(([key, isOn]) => [key, isOn ?? false])) as NotificationSettings;

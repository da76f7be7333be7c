import type { NotificationSetting, NotificationSettings } from 'ov-mobile-shared/src/api/records';
import { useCallback, useEffect, useRef, useState } from 'react';
import { AuthStore } from '../../services/AuthStore';
import { ask } from '../../services/ask';
import { NotificationSettingsService } from '../../services/NotificationSettingsService';

type Change = Partial<NotificationSettings>;

/** The changes that are on their way. They go on when the page is left. */
let saving: { session: number; end: Promise<void> } | undefined;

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

  const load = useCallback(async () => {
    setStatus('loading');
    // From before their end, an answer would undo them with the next change.
    if (saving?.session === AuthStore.session) await saving.end;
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

  const change = (key: NotificationSetting, isOn: boolean) => {
    waiting.current.push({ [key]: isOn });
    show();
    if (waiting.current.length === 1) saving = { session: AuthStore.session, end: save() };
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

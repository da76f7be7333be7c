import type { Choice as OfferedChoice, SystemConfig } from 'ov-mobile-shared/src/api/records';
import type { Choice } from 'ov-mobile-shared/src/components/rows/ChoiceList';
import { useCallback, useEffect, useState } from 'react';
import { AuthService } from '../../../services/AuthService';
import { ask } from '../../../services/ask';

/** What new members can choose from. While `retry` is there, it could not be loaded. */
export function useSystemConfig() {
  const [config, setConfig] = useState<SystemConfig>();
  const [isLoading, setIsLoading] = useState(true);

  const load = useCallback(async () => {
    setIsLoading(true);
    const offered = await ask(() => AuthService.getPatientOnBoardingGoals());
    if (offered) setConfig(offered);
    setIsLoading(false);
  }, []);
  useEffect(() => {
    load();
  }, [load]);

  return { config, isLoading, retry: isLoading || config ? undefined : load };
}

export const toChoices = (offered: OfferedChoice[] = []): Choice[] =>
  offered.map(({ label, isExclusive }) => ({ title: label, exclusive: isExclusive }));

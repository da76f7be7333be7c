import type { Choice as OfferedChoice, SystemConfig } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import type { Choice } from 'ov-mobile-shared/src/components/rows/ChoiceList';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useCallback, useEffect, useState } from 'react';
import { AuthService } from '../../../services/AuthService';

/** What new members can choose from. While `retry` is there, it could not be loaded. */
export function useSystemConfig() {
  const [config, setConfig] = useState<SystemConfig>();
  const [isLoading, setIsLoading] = useState(true);

  const load = useCallback(async () => {
    setIsLoading(true);
    const reply = await AuthService.getPatientOnBoardingGoals().catch((error: Error) => error);
    if (reply instanceof Error) AlertUtil.showErrorMessage(reply);
    else if (isErrorReply(reply)) AlertUtil.showErrorMessage(reply.errors[0]?.endUserMessage);
    else setConfig(reply);
    setIsLoading(false);
  }, []);
  useEffect(() => {
    load();
  }, [load]);

  return { config, isLoading, retry: isLoading || config ? undefined : load };
}

export const toChoices = (offered: OfferedChoice[] = []): Choice[] =>
  offered.map(({ label, isExclusive }) => ({ title: label, exclusive: isExclusive }));

import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import {
  PendingConnectionsComponent,
  type PendingEntry,
} from 'ov-mobile-shared/src/components/connections/PendingConnectionsComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useState } from 'react';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAuth } from '../../store/auth/connector';
import type { Member } from '../../store/auth/types';

const WHOOPS = 'Whoops ! something went wrong ! ';

const useProfile = connectAuth(({ profile }) => ({
  hasAttempted: profile.patient?.shortOnBoardingDetail?.postOnboardingAttempt ?? false,
}));

/** Who would like to be connected with the member? Without anybody, and when nobody can tell, the app just goes on. */
export function PendingConnectionScreen({ route, navigation }: ScreenProps<{ data?: Member | null } | undefined>) {
  const data = route.params?.data ?? null;
  const { hasAttempted, fetchProfile } = useProfile();
  const [connections, setConnections] = useState<PendingEntry[]>([]);
  const [step, setStep] = useState<'loading' | 'asking' | 'answering' | 'done'>('loading');

  useEffect(() => {
    let hasLeft = false;
    load().then((entries) => {
      if (hasLeft) return;
      setConnections(entries);
      setStep(entries.length > 0 ? 'asking' : 'done');
      fetchProfile();
    });
    return () => {
      hasLeft = true;
    };
  }, [fetchProfile]);

  useEffect(() => {
    if (step !== 'done') return;
    saveTimeZone();
    if (hasAttempted) navigation.replace(Screens.TAB_VIEW, { data });
    else navigation.reset({ routes: [{ name: Screens.TAB_VIEW, params: { fromOnboardFlow: true } }] });
  }, [step, hasAttempted, navigation, data]);

  const toggle = ({ connectionId }: PendingEntry) =>
    setConnections((entries) =>
      entries.map((entry) =>
        entry.connectionId === connectionId ? { ...entry, isConnected: !entry.isConnected } : entry,
      ),
    );

  const answer = async () => {
    setStep('answering');
    const idsOf = (isConnected: boolean) =>
      connections.filter((entry) => entry.isConnected === isConnected).map(({ connectionId }) => connectionId);
    try {
      const reply = await ProfileService.processPendingConnections({
        acceptedConnections: idsOf(true),
        rejectedConnections: idsOf(false),
      });
      if (isErrorReply(reply)) AlertUtil.showErrorMessage(reply.errors[0]?.endUserMessage);
      setStep('done');
    } catch {
      AlertUtil.showErrorMessage(WHOOPS);
      setStep('asking');
    }
  };

  return (
    <PendingConnectionsComponent
      connections={connections}
      isLoading={step === 'loading' || step === 'done'}
      isSending={step === 'answering'}
      stayConnected={toggle}
      navigateToChatList={answer}
    />
  );
}

async function load(): Promise<PendingEntry[]> {
  try {
    const reply = await ProfileService.getPendingConnections();
    if (!isErrorReply(reply)) return reply.map((entry) => ({ ...entry, isConnected: true }));
    AlertUtil.showErrorMessage(reply.errors[0]?.endUserMessage);
  } catch {
    AlertUtil.showErrorMessage(WHOOPS);
  }
  return [];
}

/** The member's check-in weeks begin and end by it. */
async function saveTimeZone() {
  const timezoneId = Intl.DateTimeFormat().resolvedOptions().timeZone;
  const reply = await ProfileService.saveMemberTimeZone({ timezoneId }).catch((error: Error) => error);
  if (reply instanceof Error) AlertUtil.showErrorMessage(reply);
  else if (isErrorReply(reply)) AlertUtil.showErrorMessage(reply.errors[0]?.endUserMessage);
}

/*
 * Asks the member which pending connection requests to accept, sends the answers and moves on to
 * the tab view. The requests load on opening; rejections are held as a list of ids and everybody
 * else counts as accepted. Once isOver turns true, through an answer, a failed load or an empty
 * list, one effect saves the time zone and navigates.
 */
import type { Id } from 'ov-mobile-shared/src/api/records';
import { PendingConnectionsComponent } from 'ov-mobile-shared/src/components/connections/PendingConnectionsComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { timeZoneName } from 'ov-mobile-shared/src/services/times';
import { useEffect, useState } from 'react';
import { answerRequests, getPendingConnections } from '../../flows/pendingConnections';
import { ask, WHOOPS } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { connectAuth } from '../../store/auth/connector';
import type { Member } from '../../store/auth/types';

/**
 * A profile without these details counts as not attempted, which leads to the onboarding way out
 * below.
 */
const useProfile = connectAuth(({ profile }) => ({
  hasAttempted: profile.patient?.shortOnBoardingDetail?.postOnboardingAttempt ?? false,
}));

/** Who would like to be connected with the member? Without anybody, and when nobody can tell, the app just goes on. */
export function PendingConnectionScreen({ route, navigation }: ScreenProps<{ data?: Member | null } | undefined>) {
  const data = route.params?.data ?? null;
  const { hasAttempted, fetchProfile } = useProfile();
  const { data: pending, status } = useScreenData(() => ask(getPendingConnections, WHOOPS));
  const [rejected, setRejected] = useState<Id[]>([]);
  const [answer, setAnswer] = useState<'sending' | 'sent'>();
  // While the load runs, pending is undefined, which doesn't equal 0, so the screen waits instead
  // of leaving.
  const isOver = answer === 'sent' || status === 'failed' || pending?.length === 0;

  useEffect(() => {
    if (status !== 'loading') fetchProfile();
  }, [status, fetchProfile]);

  useEffect(() => {
    if (!isOver) return;
    // The member's check-in weeks begin and end by it.
    void ask(() => ProfileService.saveMemberTimeZone({ timezoneId: timeZoneName() }));
    const params = hasAttempted ? { data } : { fromOnboardFlow: true };
    // A reset leaves the tab view as the single route, so there is no way back into onboarding;
    // replace swaps this screen alone.
    if (hasAttempted) navigation.replace(Screens.TAB_VIEW, params);
    else navigation.reset({ routes: [{ name: Screens.TAB_VIEW, params }] });
  }, [isOver, hasAttempted, navigation, data]);

  const connections = (pending ?? []).map((entry) => ({
    ...entry,
    isConnected: !rejected.includes(entry.connectionId),
  }));
  // With 'a' and 'b' pending and 'b' rejected, idsOf(true) gives ['a'] and idsOf(false) gives
  // ['b'].
  const idsOf = (isConnected: boolean) =>
    connections.filter((entry) => entry.isConnected === isConnected).map(({ connectionId }) => connectionId);

  const send = async () => {
    setAnswer('sending');
    const answers = { acceptedConnections: idsOf(true), rejectedConnections: idsOf(false) };
    let isFault = false;
    await answerRequests(answers, (failure) => {
      // A refusal without an error code is the fault that keeps the screen open, with the choices
      // as they were; other failures end in 'sent'.
      isFault = failure.kind === 'refused' && !failure.errorCode;
      AlertUtil.showErrorMessage(isFault ? WHOOPS : failure.message);
    });
    // After a refusal the app goes on too. A fault may be gone at the next press.
    setAnswer(isFault ? undefined : 'sent');
  };

  return (
    <PendingConnectionsComponent
      connections={connections}
      isLoading={status === 'loading' || isOver}
      isSending={answer === 'sending'}
      stayConnected={({ connectionId, isConnected }) =>
        setRejected(isConnected ? [...rejected, connectionId] : rejected.filter((id) => id !== connectionId))
      }
      navigateToChatList={send}
    />
  );
}

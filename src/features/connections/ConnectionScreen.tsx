/*
 * Loads the member's connections each time the screen gains focus and hands them to a shared list
 * with the actions for them. What shows follows the store: the loader while connections or pending
 * requests load, otherwise the list, told whether loading failed. Answering a request runs through
 * answer, which sends it, reports a failure and then either leaves for the tab view or loads
 * everything again.
 */
import { useIsFocused } from '@react-navigation/native';
import { ConnectionsV2Component } from 'ov-mobile-shared/src/components/connections/ConnectionsV2Component';
import type { Contact } from 'ov-mobile-shared/src/components/connections/contacts';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useLayoutEffect, useState } from 'react';
import { useOpenBooking } from '../../flows/booking';
import { answerRequests } from '../../flows/pendingConnections';
import { useConnect, useOpenProfile } from '../../flows/person';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectConnections } from '../../store/connections/connector';
import { contactsStatus } from '../../store/connections/lists';

const useConnections = connectConnections(({ connections }) => ({ connections }));

/** Everybody whom the member is connected with. The list begins anew after each load. */
export function ConnectionScreen({ navigation }: ScreenProps<object | undefined>) {
  const { connections, fetchConnections, disconnect } = useConnections();
  const [isAnswering, setIsAnswering] = useState(false);
  const isFocused = useIsFocused();
  const openProfile = useOpenProfile();
  const openBooking = useOpenBooking();
  const connect = useConnect();
  // Before anything is drawn: a list that is about to make way for the loader can't be pressed.
  useLayoutEffect(() => {
    if (isFocused) fetchConnections();
  }, [isFocused, fetchConnections]);

  const answer = async ({ connectionId }: Contact, status: 'ACCEPTED' | 'REJECTED') => {
    setIsAnswering(true);
    // The request takes two lists even for one answer: accepting 'a' sends ['a'] as accepted and
    // [] as rejected.
    const answers = {
      acceptedConnections: status === 'ACCEPTED' ? [connectionId] : [],
      rejectedConnections: status === 'REJECTED' ? [connectionId] : [],
    };
    // The callback below is the one place that reports a failure; without one this stays false and
    // the list is reloaded.
    let isRefused = false;
    await answerRequests(answers, (failure) => {
      AlertUtil.showErrorMessage(failure.message);
      isRefused = failure.kind === 'refused' && !!failure.errorCode;
    });
    setIsAnswering(false);
    // Focus is asked for again after the wait, so a member who has gone to another screen isn't
    // pulled to the tab view.
    if (isRefused && navigation.isFocused()) return navigation.navigate(Screens.TAB_VIEW);
    // After a fault or a lost answer too: it may have arrived all the same.
    fetchConnections();
  };

  // Whoever does not want to wait can leave.
  const status = contactsStatus(connections);
  // This return unmounts the list, and with it whatever state the list held itself.
  if (status === 'loading' || connections.pendingLoading)
    return <Page status="loading" title="Connections" onBack={navigation.goBack} />;
  return (
    <ConnectionsV2Component
      connections={connections}
      isLoading={isAnswering}
      hasFailed={status === 'failed'}
      backClicked={navigation.goBack}
      refresh={fetchConnections}
      navigateToProfile={openProfile}
      navigateToRequestAppointment={(provider) => openBooking({ provider })}
      connect={({ connectionId }) => connect(connectionId)}
      disconnect={({ connectionId: userId }) => disconnect({ userId })}
      updatePendingConnections={answer}
    />
  );
}

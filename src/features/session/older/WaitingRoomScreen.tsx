import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { TelehealthWaitingComponent } from 'ov-mobile-shared/src/components/session/older/TelehealthWaitingComponent';
import { useSocketEvent } from 'ov-mobile-shared/src/components/session/older/telesessionEvents';
import { useKeepAwake } from 'ov-mobile-shared/src/platform/keepAwake';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { leave } from '../../../flows/places';
import type { TelesessionDetails } from '../../../flows/session';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTelesession } from './useTelesession';

export type WaitingRoomParams = TelesessionDetails & {
  /** The member has been in this session already. */
  connectedToSession?: boolean;
  endSessionBtn?: boolean;
};

export function WaitingRoomScreen(props: ScreenProps<WaitingRoomParams>) {
  const { route, navigation } = props;
  const { appointment, referrerScreen, connectedToSession = false, endSessionBtn = false } = route.params;
  const { appointmentId, userId, join, end, openRating, sessionEnded, ...session } = useTelesession(props);
  const [isLoading, setIsLoading] = useState(false);
  useKeepAwake();

  const goBack = () => {
    if (referrerScreen) leave(navigation);
    else navigation.replace(Screens.NEW_APPT_DETAILS_SCREEN, { appointment: appointment as KnownAppointment });
  };
  const open = useEffectEvent(async () => {
    if (connectedToSession) return;
    if (!(await join())) AlertUtil.showErrorMessage('Socket issues');
  });
  useEffect(() => void open(), []);
  useSocketEvent('telesessionError', () => {
    if (connectedToSession) return;
    AlertUtil.showErrorMessage('Unable to communicate with the requested user');
    goBack();
  });

  const callEnded = async () => {
    if (await end()) openRating();
  };
  const markAsNoShow = async () => {
    setIsLoading(true);
    const isDone = await session.markAsNoShow();
    setIsLoading(false);
    if (!isDone) return;
    AlertUtil.showSuccessMessage(
      appointment.prePayment?.paymentMethod === 'INSURANCE'
        ? 'Your appointment has been cancelled.'
        : 'Appointment successfully canceled. Payment refunded to your wallet.',
    );
    navigation.navigate(Screens.TAB_VIEW);
  };
  return (
    <TelehealthWaitingComponent
      appointmentId={appointmentId}
      userId={userId}
      name={appointment.participantName ?? ''}
      avatar={appointment.participantImage}
      isLoading={isLoading}
      endSessionBtn={endSessionBtn}
      sessionEnded={sessionEnded}
      goBack={goBack}
      telesessionStarted={() => navigation.replace(Screens.VIDEO_CALL, route.params)}
      telesessionRejected={() =>
        AlertUtil.showMessage(`${appointment.participantName} rejected your telesession request`, {
          type: 'danger',
          name: appointment.participantName ?? '',
        })
      }
      telesessionNotReady={openRating}
      callEnded={() => void callEnded()}
      markAsNoShow={() => void markAsNoShow()}
    />
  );
}

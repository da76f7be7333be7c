import { useNavigation } from '@react-navigation/native';
import type { Appointment, ArriveForAppointmentResult, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { isTelehealthConfigured } from 'ov-mobile-shared/src/services/telehealth';
import { useRef, useState } from 'react';
import { AppointmentService } from '../services/AppointmentService';
import { ask } from '../services/ask';
import { FAULT } from '../services/outcome';
import type { Navigation } from '../services/routing';
import { type RouteName, Screens } from '../services/Screens';

/** What the session's screens are opened with, and what is stored of an interrupted session. */
export interface TelesessionDetails {
  appointment: Partial<Appointment>;
  sessionId: Id;
  token: string;
  sessionStarted: boolean;
  encounterId: Id;
  referrerScreen?: RouteName;
}

interface Options {
  referrerScreen?: RouteName;
  /** The session takes the place of the screen that leads to it. */
  replace?: boolean;
}

/** Screens need a moment to come. */
const ARRIVAL = 1000;

/**
 * The way into a video session: tells the back end that the member is there, and opens the waiting room, or first the
 * screen that asks for camera and microphone. `enterSession` tells whether it came to that; `isEntering` is for a loader.
 */
export function useEnterSession() {
  const navigation = useNavigation<Navigation>();
  const [isEntering, setIsEntering] = useState(false);
  const isBusy = useRef(false);

  const end = () => {
    isBusy.current = false;
    setIsEntering(false);
  };

  const enterSession = async (appointment: Partial<Appointment> & { appointmentId: Id }, options: Options = {}) => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setIsEntering(true);
    const arrival = await ask(async () => {
      const arrive = { action: 'ARRIVE_FOR_APPOINTMENT' } as const;
      const reply = await AppointmentService.patchAppointment(appointment.appointmentId, arrive);
      // Whoever was only noted as present doesn't know the way into the session.
      return isErrorReply(reply) || 'telesessionId' in reply ? reply : FAULT;
    });
    const isReady = arrival && (await isTelehealthConfigured());
    // The member may have gone elsewhere meanwhile, and stays there.
    if (!arrival || !navigation.isFocused()) {
      end();
      return false;
    }
    const { telesessionId, telesessionToken, sessionStarted, encounterId } = arrival as ArriveForAppointmentResult;
    const params: TelesessionDetails = {
      appointment,
      sessionId: telesessionId,
      token: telesessionToken,
      sessionStarted,
      encounterId,
      referrerScreen: options.referrerScreen,
    };
    const screen = isReady ? Screens.TELE_SESSION_V2 : Screens.TELEHEALTH_WELCOME;
    if (options.replace) navigation.replace(screen, params);
    else navigation.navigate(screen, params);
    setTimeout(end, ARRIVAL);
    return true;
  };

  return { enterSession, isEntering };
}

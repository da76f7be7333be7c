import { useNavigation } from '@react-navigation/native';
import type { Appointment, ArriveForAppointmentResult, Id } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { isTelehealthConfigured } from 'ov-mobile-shared/src/services/telehealth';
import { useRef, useState } from 'react';
import { AppointmentService } from '../services/AppointmentService';
import { FAULT } from '../services/outcome';
import type { Navigation } from '../services/routing';
import { type RouteName, Screens } from '../services/Screens';
import { useAppointmentChange } from './appointments';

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

/** The way into a call: its own screen, or first the one that asks for camera and microphone. */
export const doorTo = async <Call extends RouteName>(call: Call) =>
  (await isTelehealthConfigured()) ? call : Screens.TELEHEALTH_WELCOME;

/** Screens need a moment to come. */
const ARRIVAL = 1000;

/**
 * The way into a video session: tells the back end that the member is there, and opens the waiting room, or first the
 * screen that asks for camera and microphone. `enterSession` tells whether it came to that; `isEntering` is for a loader.
 */
export function useEnterSession() {
  const navigation = useNavigation<Navigation>();
  const change = useAppointmentChange();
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
    const arrival = await change(
      async () => {
        const arrive = { action: 'ARRIVE_FOR_APPOINTMENT' } as const;
        const reply = await AppointmentService.patchAppointment(appointment.appointmentId, arrive);
        // Whoever was only noted as present doesn't know the way into the session.
        return isErrorReply(reply) || 'telesessionId' in reply ? reply : FAULT;
      },
      // Who had stepped out may come back to a session that has ended.
      ({ appointmentId, status, feedback }) =>
        appointmentId === appointment.appointmentId && status === 'FULFILLED' && !feedback?.rating,
    );
    const door = await doorTo(Screens.TELE_SESSION_V2);
    // The member may have gone elsewhere meanwhile, and stays there.
    if (!arrival || !navigation.isFocused()) {
      end();
      return false;
    }
    const open = options.replace ? navigation.replace : navigation.navigate;
    if (!('telesessionId' in arrival)) {
      const { participantId: providerId, participantName: name } = arrival as Appointment;
      open(Screens.COMPLETED_SESSION, { appointment: arrival, providerId, name });
      setTimeout(end, ARRIVAL);
      return true;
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
    open(door, params);
    setTimeout(end, ARRIVAL);
    return true;
  };

  return { enterSession, isEntering };
}

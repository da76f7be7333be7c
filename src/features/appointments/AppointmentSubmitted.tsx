import type { KnownAppointment } from 'ov-mobile-shared/src/appointments/appointments';
import { AppointmentConfirmedComponent } from 'ov-mobile-shared/src/components/appointments/AppointmentConfirmedComponent';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import type { ScreenProps } from '../../services/routing';
import { type ScreenKey, Screens } from '../../services/Screens';
import { useCalendarEntry } from './useCalendarEntry';

export interface AppointmentSubmittedParams {
  /** Nothing is booked yet: the provider has to answer. */
  isRequest?: boolean;
  /** Of a booked one. */
  appointment?: KnownAppointment;
  /** The way back leads to the screen that had brought the provider. */
  fixedProvider?: boolean;
  referrerScreen?: ScreenKey;
}

export function AppointmentSubmitted({ route, navigation }: ScreenProps<AppointmentSubmittedParams | undefined>) {
  const { isRequest = false, appointment, fixedProvider = false, referrerScreen } = route.params ?? {};
  const addToCalendar = useCalendarEntry();

  useSystemBack(() => {
    const screen = fixedProvider && referrerScreen ? Screens[referrerScreen] : Screens.TAB_VIEW;
    (navigation.navigate as (name: string) => void)(screen);
  });

  return (
    <AppointmentConfirmedComponent
      isRequest={isRequest}
      addToCalender={appointment && (() => void addToCalendar(appointment))}
      goToChat={() => navigation.navigate(Screens.TAB_VIEW, { screen: Screens.CHAT_CONTACT_LIST })}
    />
  );
}

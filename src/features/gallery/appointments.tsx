import { makeAppointment, makePrePayment, makeServiceOffering } from 'ov-mobile-shared/src/api/examples/appointments';
import { eligibleProvider } from 'ov-mobile-shared/src/api/examples/connections';
import { providers } from 'ov-mobile-shared/src/api/examples/people';
import { DAY, fromNow, HOUR, MINUTE } from 'ov-mobile-shared/src/api/examples/time';
import { BookAppointmentModal } from 'ov-mobile-shared/src/components/appointments/BookAppointmentModal';
import { AppointmentConfirmDetailsComponent } from 'ov-mobile-shared/src/components/appointments/older/AppointmentConfirmDetailsComponent';
import { AppointmentDetailsComponent } from 'ov-mobile-shared/src/components/appointments/older/AppointmentDetailsComponent';
import { AppointmentSelectDateTimeComponent } from 'ov-mobile-shared/src/components/appointments/older/AppointmentSelectDateTimeComponent';
import { AppointmentSelectServiceComponent } from 'ov-mobile-shared/src/components/appointments/older/AppointmentSelectServiceComponent';
import { AppointmentsListComponent } from 'ov-mobile-shared/src/components/appointments/older/AppointmentsListComponent';
import { olderScheduleOf } from 'ov-mobile-shared/src/components/appointments/older/requests';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { type ReactNode, useState } from 'react';
import { LegacyServiceListScreen } from '../appointments/LegacyServiceListScreen';
import { Framed, Sample } from './parts';

const say = (what: string) => () => AlertUtil.showSuccessMessage(what);

const provider = eligibleProvider(providers[0], { combinedRating: 4.5, totalReviews: 23 });
const service = { ...makeServiceOffering({ recommendedCost: 110 }), durationText: '1 hour' };
const appointments = [
  makeAppointment({ appointmentId: 'soon', startTime: fromNow(14 * MINUTE) }),
  makeAppointment({ appointmentId: 'running', startTime: fromNow(-5 * MINUTE) }),
  makeAppointment({ appointmentId: 'later', startTime: fromNow(2 * DAY) }),
  makeAppointment({ appointmentId: 'missed', startTime: fromNow(-2 * HOUR) }),
  makeAppointment({ appointmentId: 'asked', status: 'NEEDS_ACTION', participantId: providers[3].id }),
  makeAppointment({ appointmentId: 'requested', status: 'PROPOSED' }),
  makeAppointment({ appointmentId: 'cancelled', status: 'CANCELLED', prePayment: makePrePayment() }),
  makeAppointment({
    appointmentId: 'done',
    status: 'FULFILLED',
    startTime: fromNow(-3 * DAY),
    feedback: { rating: 4, publicComment: 'I could finally say it out loud.' },
  }),
];
const slots = [930, 1100, 1330, 1745, 2330].map((start) => ({ start, end: start + 100 }));

/** The older views, and what else no screen shows. */
export function AppointmentsPage() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Sample name="BookAppointmentModal">
        <PrimaryButton text="Book" onPress={() => setIsOpen(true)} />
        <BookAppointmentModal
          visible={isOpen}
          onClose={() => setIsOpen(false)}
          navigateToProviders={say('Providers')}
          navigateToServices={say('Services')}
        />
      </Sample>
      <View name="AppointmentsListComponent">
        <AppointmentsListComponent
          appointments={appointments}
          isLoading={false}
          error={false}
          showDetails={({ appointmentId }) => say(appointmentId)()}
          addToCalendar={say('Calendar')}
        />
      </View>
      <View name="after a failed load">
        <AppointmentsListComponent
          appointments={[]}
          isLoading={false}
          error
          fetch={say('Again')}
          showDetails={say('Details')}
          addToCalendar={say('Calendar')}
        />
      </View>
      {appointments.map((appointment) => (
        <View key={appointment.appointmentId} name={`AppointmentDetailsComponent, ${appointment.appointmentId}`}>
          <AppointmentDetailsComponent
            appointment={appointment}
            isLoading={false}
            isMemberApp
            goBack={say('Back')}
            navigateToFeedback={say('Feedback')}
            cancelAppointment={say('Cancelled')}
            changeService={say('Service')}
            changeSlot={say('Slot')}
            confirmAppointment={say('Confirmed')}
            gotoChat={say('Chat')}
            startSession={say('Session')}
            addRequestMessage={(_, setMessage) => setMessage('Could we meet later?')}
            requestChanges={say('Asked for a change')}
          />
        </View>
      ))}
      <View name="AppointmentSelectServiceComponent">
        <AppointmentSelectServiceComponent
          isLoading={false}
          selectedProvider={provider}
          servicesList={[service]}
          nextStep={say('Next')}
          backClicked={say('Back')}
        />
      </View>
      <View name="AppointmentSelectDateTimeComponent">
        <AppointmentSelectDateTimeComponent
          selectedService={service}
          selectedMember={provider}
          isMemberApp
          getAvailableSlots={async () => slots}
          navigateToRequestApptConfirmDetailsScreen={(_, { dateDesc }) => say(dateDesc)()}
          navigateToAppointmentDetailsScreen={say('Details')}
          backClicked={say('Back')}
        />
      </View>
      <View name="AppointmentConfirmDetailsComponent">
        <AppointmentConfirmDetailsComponent
          isLoading={false}
          selectedUser={provider}
          selectedService={service}
          selectedSchedule={olderScheduleOf(formatTime(fromNow(DAY), 'YYYY-MM-DD'), { start: 930, end: 1030 })}
          changeUser={say('Provider')}
          changeService={say('Service')}
          changeSchedule={say('Time')}
          editRequestMessage={({ setText }) => setText('I sleep badly.')}
          requestAppointment={say('Requested')}
          goBack={say('Back')}
        />
      </View>
      <View name="LegacyServiceListScreen">
        <LegacyServiceListScreen />
      </View>
    </>
  );
}

const View = ({ name, children }: { name: string; children: ReactNode }) => (
  <Sample name={name}>
    <Framed height={620}>{children}</Framed>
  </Sample>
);

/*
 * Lets somebody pick a day and then a free time, and passes the result on as a schedule. Choosing
 * a day clears the old times and triggers an effect that loads new ones. In the slots state,
 * undefined means loading and an empty list means no times or a failed load. Next serves two
 * flows: with an original appointment it reports the change to the owner, and with a selected
 * member it leads to the confirm step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Appointment, Id, ServiceOffering } from '../../../api/records';
import { isErrorReply, type Reply } from '../../../api/reply';
import { changed } from '../../../appointments/schedule';
import { AlertUtil } from '../../../services/AlertUtil';
import { formatTime, inZone, timeZoneName } from '../../../services/times';
import { PrimaryButton } from '../../buttons/PrimaryButton';
import { Pick } from '../../choices/Pick';
import { Page } from '../../page/Page';
import { Picture } from '../../pictures/Picture';
import { ContentLoader } from '../../skeletons/ContentLoader';
import { Text } from '../../text/Text';
import { DayPicker } from '../../times/DayPicker';
import { clockOf, type OlderSchedule, olderScheduleOf, type ScheduleSlot } from './requests';

type Participant = { userId?: Id; connectionId?: Id | null };
type Service = Partial<ServiceOffering>;

type AppointmentSelectDateTimeComponentProps = {
  selectedService: Service;
  /** The one to change. */
  originalAppointment?: Appointment;
  /** The other side of a new one. */
  selectedMember?: Participant;
  isMemberApp: boolean;
  appointments?: { timezone?: string };
  /** For a day as DD-MM-YYYY. */
  getAvailableSlots: (
    participantId: Id | undefined,
    serviceId: Id | undefined,
    day: string,
    timeZone: string,
  ) => Promise<Reply<ScheduleSlot[]>>;
  updateAppointment?: (appointment: object) => void;
  navigateToRequestApptConfirmDetailsScreen: (
    service: Service,
    schedule: OlderSchedule,
    selectedMember: Participant,
  ) => void;
  navigateToAppointmentDetailsScreen: (
    original: Appointment | undefined,
    appointment: object,
    service: Service,
    schedule: OlderSchedule,
    selectedMember?: Participant,
  ) => void;
  backClicked: () => void;
};

/**
 * In the same form as the picker's value, so the two can be compared as strings.
 */
const today = () => formatTime(new Date(), 'YYYY-MM-DD');

/** A day of this year, and one of its free times. */
export function AppointmentSelectDateTimeComponent(props: AppointmentSelectDateTimeComponentProps) {
  const { selectedService, originalAppointment, selectedMember, isMemberApp, appointments } = props;
  // The function itself is passed, so today is worked out on the first render alone. The picker
  // below gets 12 minus the month index: in March that is 12 - 2 = 10 months.
  const [day, setDay] = useState<string | null>(today);
  const [slots, setSlots] = useState<ScheduleSlot[]>();
  const [slot, setSlot] = useState<ScheduleSlot>();
  const timeZone = appointments?.timezone || timeZoneName();
  // The original's participant wins. For a new appointment the member app identifies the other
  // side by userId, the provider side by connectionId.
  const participantId =
    originalAppointment?.participantId ?? (isMemberApp ? selectedMember?.userId : selectedMember?.connectionId);

  // An effect event reads the latest props without making them dependencies. A new service or zone
  // therefore does not reload the times by itself; a new day does.
  const load = useEffectEvent((date: string) =>
    props.getAvailableSlots(participantId ?? undefined, selectedService.id, formatTime(date, 'DD-MM-YYYY'), timeZone),
  );
  const take = useEffectEvent((date: string, reply: Reply<ScheduleSlot[]>) => {
    if (isErrorReply(reply)) {
      AlertUtil.showErrorMessage(reply.errors[0]?.endUserMessage);
      // An empty list ends the skeleton after a failure and shows the "no time slot" text under
      // the alert.
      return setSlots([]);
    }
    // Slot starts are numbers in the HHmm manner. At 14:05 the limit is 1405, so 1400 is dropped
    // and 1430 stays; at 09:05 "0905" becomes 905. Other days need no such cut.
    setSlots(
      date === today()
        ? reply.filter(({ start }) => start > Number(formatTime(inZone(new Date(), timeZone), 'HHmm')))
        : reply,
    );
  });
  useEffect(() => {
    if (!day) return;
    // Set to false by the cleanup when the day changes or the screen goes away, so a slow reply
    // for an earlier day cannot overwrite the times of the current one.
    let isWanted = true;
    load(day).then((reply) => {
      if (isWanted) take(day, reply);
    });
    return () => {
      isWanted = false;
    };
  }, [day]);

  const choose = (chosen: string | null) => {
    // Without this the times would be cleared while the day stays equal. The effect would not run
    // again, and the skeleton would never end.
    if (chosen === day) return;
    setDay(chosen);
    setSlots(undefined);
    // The old slot belongs to the old day. Clearing it also hides the Next button until a new time
    // is picked.
    setSlot(undefined);
  };
  const next = () => {
    if (!day || !slot) return;
    const schedule = olderScheduleOf(day, slot);
    if (originalAppointment) {
      // Takes the flag and the old schedule out of the rest. The owner gets the flag back together
      // with the new schedule, while the details screen receives the schedule as an argument of
      // its own.
      const { isChanged, selectedSchedule, ...appointment } = changed(originalAppointment, selectedService);
      props.updateAppointment?.({ ...appointment, isChanged, selectedSchedule: schedule });
      if (!selectedMember)
        return props.navigateToAppointmentDetailsScreen(originalAppointment, appointment, selectedService, schedule);
    }
    // Also reached after an update when both an original and a member are given.
    if (selectedMember) props.navigateToRequestApptConfirmDetailsScreen(selectedService, schedule, selectedMember);
  };

  return (
    <Page
      onBack={props.backClicked}
      title="Request Appointment"
      footer={slot && <PrimaryButton text="Next" onPress={next} />}
    >
      <Text role="heading" face="serifProBold" size="TextH3">
        {'Select Date & Time'}
      </Text>
      <DayPicker value={day} onChange={choose} monthCount={12 - new Date().getMonth()} />
      {day && !slots ? (
        <ContentLoader type="slots" numItems={6} />
      ) : day && slots?.length ? (
        <>
          <Text role="heading" face="manropeBold" size="TextH5" style={styles.count}>
            {`${slots.length} Time Slots Available`}
          </Text>
          <View role="radiogroup" aria-label="Time" style={styles.slots}>
            {slots.map((one) => {
              // The start serves as the key below, so two slots of one day must not begin at the
              // same time.
              const [start, end] = [clockOf(one.start), clockOf(one.end)];
              return (
                <Pick
                  key={one.start}
                  title={`${start.time} ${start.amPm}`}
                  text={`→ ${end.time} ${end.amPm}`}
                  isChosen={one === slot}
                  onPress={() => setSlot(one)}
                />
              );
            })}
          </View>
        </>
      ) : (
        <View style={styles.nothing}>
          <Text face="serifProBold" size="TextH4" center>
            {day
              ? 'No time slot available for this day. Try to select another day.'
              : 'Please pick a date from the list'}
          </Text>
          <Picture name={day ? 'time-day' : 'calendar'} size={160} />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  count: { marginTop: 24, marginBottom: 12 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  nothing: { alignItems: 'center', gap: 24, paddingVertical: 24 },
});

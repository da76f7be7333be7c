/*
 * Shows one appointment and offers the step that fits its state. Status, the clock and a pending
 * change are first boiled down to a few flags, and these flags choose the title, the marks, the
 * footer button and which rows can be edited. Two time sources feed them: the value of useMinute
 * decides missed, active and late, while the seconds left drive the countdown and the "Starting
 * Soon" texts. Cancelling runs from the menu button through the options sheet to a confirm dialog,
 * and the callback is called after the last of these. Everything that alters the appointment is
 * left to the props.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id, Iso } from '../../../api/records';
import type { KnownAppointment } from '../../../appointments/appointments';
import { formatTime, getDurationText, inZone, isLate, isOver, isTimeElapsed } from '../../../services/times';
import { Avatar } from '../../avatar/Avatar';
import { GradientButton } from '../../buttons/GradientButton';
import { IconButton } from '../../buttons/IconButton';
import { TextLink } from '../../buttons/TextLink';
import { RatingComponent } from '../../marks/RatingComponent';
import { useSecondsLeft } from '../../marks/useSecondsLeft';
import { Page } from '../../page/Page';
import { Subject } from '../../page/Subject';
import { Entries, Entry } from '../../rows/Entry';
import { ConfirmDialog } from '../../sheet/ConfirmDialog';
import { OptionsSheet } from '../../sheet/OptionsSheet';
import { Text } from '../../text/Text';
import { useMinute } from '../../times/useMinute';
import { Mark } from './AppointmentsCardComponent';
import { countdownText } from './filters';
import type { AppointmentChangeRequest } from './requests';

/**
 * Replaces the feedback of KnownAppointment with a looser shape in which the whole, the rating and
 * the public comment may be null, so reads of it need optional chaining.
 */
export type DetailedAppointment = Omit<KnownAppointment, 'feedback'> & {
  participantId: Id;
  serviceId: Id;
  colorCode?: string;
  designation?: string;
  /** The note of a request, or why it was cancelled. */
  comment?: string;
  feedback?: { rating?: number | null; privateFeedback?: string; publicComment?: string | null } | null;
};

type AppointmentDetailsComponentProps = {
  appointment: DetailedAppointment;
  /** Of the date and the times; the device's own without it. */
  timezone?: string;
  isLoading: boolean;
  /** With the other participant. */
  connection?: { lastModified?: Iso };
  isMemberApp: boolean;
  goBack: () => void;
  navigateToFeedback: () => void;
  cancelAppointment: () => void;
  changeService: () => void;
  changeSlot: () => void;
  confirmAppointment: () => void;
  gotoChat: () => void;
  startSession: () => void;
  /** Lets the member write, and hands the text to the setter. */
  addRequestMessage: (message: string | null, setMessage: (message: string) => void) => void;
  requestChanges: (request: AppointmentChangeRequest) => void;
};

/**
 * A status without an entry has nothing to cancel: CANCELLED and FULFILLED get no menu button.
 */
const cancelTexts: Partial<Record<KnownAppointment['status'], string>> = {
  NEEDS_ACTION: 'Deny Appointment',
  PROPOSED: 'Cancel Requested Appointment',
  BOOKED: 'Cancel Appointment',
};
/**
 * BOOKED is left out because its title depends on the clock and is worked out in the component.
 */
const titles: Partial<Record<KnownAppointment['status'], string>> = {
  NEEDS_ACTION: 'Appointment Request',
  PROPOSED: 'Awaiting Confirmation',
  CANCELLED: 'Cancelled Appointment',
  FULFILLED: 'Completed Appointment',
};

/** One appointment with the person it is with. */
export function AppointmentDetailsComponent(props: AppointmentDetailsComponentProps) {
  const { appointment, timezone, isLoading, connection, isMemberApp, goBack } = props;
  const { status, startTime, endTime, participantName, selectedSchedule, feedback, comment } = appointment;
  const now = useMinute();
  const left = useSecondsLeft(Date.parse(startTime));
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  // Null means nothing has been written yet, and it is sent as null with the change request.
  const [message, setMessage] = useState<string | null>(null);

  const isBooked = status === 'BOOKED';
  // Only a booked appointment can be missed. Once the end has passed it loses the cancel menu, the
  // late mark and the Start Session button.
  const isMissed = isBooked && isOver({ endTime }, now);
  // Limited to the last quarter of an hour, without the final minute: 899 seconds can count as
  // soon, 900 and 59 cannot.
  const isSoon = isBooked && left >= 60 && left < 15 * 60 && left % 60 > 0;
  const bookedTitle = isSoon ? 'Starting Soon' : isMissed ? 'Missed Appointment' : 'Scheduled Appointment';
  // Started but not over. For 10:00 to 10:30 this holds at 10:10, and at 10:45 isMissed has taken
  // over.
  const isActive = isBooked && !isMissed && isTimeElapsed(startTime, now);
  // An active appointment wins over the other booked titles. A status missing from the table falls
  // back to the plain "Appointment".
  const title = isBooked ? (isActive ? 'Active Appointment' : bookedTitle) : (titles[status] ?? 'Appointment');
  // Needs a rating and at least one non-empty text. With 4 stars and no words it stays falsy, so a
  // member is still offered the feedback button. A rating of 0 counts as none.
  const hasWholeFeedback = feedback?.rating && (feedback.privateFeedback || feedback.publicComment);
  // Also decides whether the menu button is drawn. That button is what opens the sheet, so without
  // this text the cancel path cannot be reached.
  const cancelText = isMissed ? undefined : cancelTexts[status];
  const isRequest = status === 'NEEDS_ACTION';
  // A request whose service or time was altered but not yet sent. It needs the schedule as well as
  // the flag, since the rows below read the picked date and times from it.
  const isWish = isRequest && !!appointment.isChanged && !!selectedSchedule;
  const write = () => props.addRequestMessage(message, setMessage);

  // The order matters: a wish is also a request, so it must be tested first or an altered request
  // would be confirmed instead of sent as a change. Cancelled, completed and missed appointments
  // end in false, which leaves the footer empty.
  const action = isWish
    ? { text: 'Request Changes', onPress: () => props.requestChanges(changeOf(appointment, message)) }
    : isRequest
      ? { text: 'Confirm Appointment', onPress: props.confirmAppointment }
      : status === 'PROPOSED'
        ? { text: 'Go to Chat', onPress: props.gotoChat }
        : isBooked && !isMissed && { text: 'Start Session', onPress: props.startSession };

  // Converts to the given zone before formatting. The date row does the same, so day and time
  // cannot come from different zones.
  const clock = (time: Iso) => formatTime(inZone(time, timezone), 'hh:mm a');
  // The defaults cover a missing time, which becomes an empty string. "9:30" and "AM" give
  // "9:30AM".
  const picked = ({ time = '', amPm = '' } = {}) => time + amPm;
  // Picked times are clock texts already and are shown without a zone conversion, while stored
  // ones are ISO times that need it.
  const times = isWish
    ? `${picked(selectedSchedule.slotStartTime)} → ${picked(selectedSchedule.slotEndTime)}`
    : `${clock(startTime)} → ${clock(endTime)}`;
  // Gives false for anything but a request, so the rows of other appointments carry no Edit link.
  const edit = (onPress: () => void) => isRequest && <TextLink text="Edit" onPress={onPress} />;

  return (
    <Page
      isLoading={isLoading}
      onBack={goBack}
      title={title}
      right={
        <>
          {isMemberApp && status === 'FULFILLED' && !hasWholeFeedback && (
            <IconButton name="thumbs-up" label="Give feedback" onPress={props.navigateToFeedback} />
          )}
          {cancelText && <IconButton name="more-vertical" label="More" onPress={() => setIsMenuOpen(true)} />}
        </>
      }
      footer={action && <GradientButton {...action} />}
      style={styles.page}
    >
      <Subject
        face={
          <Avatar
            user={{
              name: participantName,
              profilePicture: appointment.participantImage,
              colorCode: appointment.colorCode,
            }}
            size={120}
          />
        }
        title={participantName ?? ''}
        text={appointment.designation}
      >
        {status !== 'FULFILLED' && connection?.lastModified && (
          <Text size="small">{`Connected Since ${formatTime(connection.lastModified, 'MMM, YYYY')}`}</Text>
        )}
        {status === 'FULFILLED' && (
          <RatingComponent
            startingValue={feedback?.rating ?? undefined}
            defaultRating={feedback?.rating ?? undefined}
          />
        )}
        {isSoon && <Mark text="Starting Soon" tone="blue" />}
        {isBooked && !isMissed && isLate(startTime, now) && <Mark text="You're Late" tone="bad" />}
        {isMissed && <Mark text="You missed it" />}
        {status === 'CANCELLED' && <Mark text="Cancelled" />}
        {status === 'PROPOSED' && <Mark text="Awaiting Confirmation" tone="blue" />}
        {isBooked && left >= 0 && <Text role="timer">{countdownText(left)}</Text>}
      </Subject>
      {(isRequest || status === 'PROPOSED') && comment && <Text>{comment}</Text>}
      <Entries>
        <Entry
          title={appointment.serviceName ?? ''}
          text={`${appointment.serviceDuration ? getDurationText(appointment.serviceDuration) : 'N/A'}, $${appointment.recommendedCost ?? 0}`}
          button={edit(props.changeService)}
        />
        <Entry
          title={(isWish && selectedSchedule.dateDesc) || formatTime(inZone(startTime, timezone), 'dddd, DD MMM YYYY')}
          text={times}
          button={edit(props.changeSlot)}
        />
        {isWish && <Entry title={message || 'Add message (optional)'} onPress={write} button={edit(write)} />}
      </Entries>
      {status === 'FULFILLED' && feedback?.publicComment && (
        <Told title="Public Feedback:" text={feedback.publicComment} />
      )}
      {status === 'FULFILLED' && feedback?.privateFeedback && (
        <Told title="Private Feedback:" text={feedback.privateFeedback} />
      )}
      {status === 'CANCELLED' && comment && <Told title="Cancellation Reason" text={comment} />}
      <OptionsSheet
        isOpen={isMenuOpen}
        onClosed={() => setIsMenuOpen(false)}
        title="Actions"
        options={[{ title: cancelText ?? '', tone: 'bad', iconName: 'x-circle', onPress: () => setIsAsking(true) }]}
      />
      <ConfirmDialog
        isOpen={isAsking}
        isBad
        title="Are you sure you want to cancel this appointment?"
        confirmText="Yes, Cancel"
        cancelText="No"
        onConfirm={() => {
          // Closing is queued before the callback runs, so the dialog goes away even if the
          // callback throws.
          setIsAsking(false);
          props.cancelAppointment();
        }}
        onCancel={() => setIsAsking(false)}
      />
    </Page>
  );
}

const Told = ({ title, text }: { title: string; text: string }) => (
  <View>
    <Text face="manropeBold">{title}</Text>
    <Text>{text}</Text>
  </View>
);

/**
 * Collects what a change request needs from the appointment and the written message. It is called
 * for a wish, where a schedule is present; the empty default merely keeps the destructuring from
 * throwing on undefined.
 */
function changeOf(appointment: DetailedAppointment, comment: string | null): AppointmentChangeRequest {
  const { appointmentId, participantId, serviceId, selectedSchedule = {} } = appointment;
  const { slot, day, month, year } = selectedSchedule;
  // Number turns texts such as "04" into 4. A missing day or month would become NaN, so a schedule
  // has to be there.
  return { appointmentId, participantId, serviceId, slot, day: Number(day), month: Number(month), year, comment };
}

const styles = StyleSheet.create({ page: { gap: 16 } });

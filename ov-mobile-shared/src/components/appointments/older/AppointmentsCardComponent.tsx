/*
 * Draws one appointment of the list, with the date and person on the card and its current state
 * below. The status picks the edge colour and, together with the time passed in, what State shows:
 * a button, a mark, a rating or a countdown. Pressing the card and pressing a main button both
 * lead to showDetails, so the real confirming or starting happens elsewhere. Adding to the
 * calendar is the one action with a callback of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Appointment, AppointmentStatus } from '../../../api/records';
import type { KnownAppointment } from '../../../appointments/appointments';
import { formatTime, isOver, isTimeElapsed } from '../../../services/times';
import { accents, type Color, colorOf } from '../../../styles/colors';
import { Avatar } from '../../avatar/Avatar';
import { GradientButton } from '../../buttons/GradientButton';
import { IconButton } from '../../buttons/IconButton';
import { Card } from '../../cards/Card';
import { Icon } from '../../icon/Icon';
import { Chip } from '../../marks/Chip';
import { Countdown } from '../../marks/Countdown';
import { RatingComponent } from '../../marks/RatingComponent';
import { Text } from '../../text/Text';
import { countdownText } from './filters';

export type ListedAppointment = Appointment & Pick<KnownAppointment, 'addedInCalendar'> & { colorCode?: string };

type AppointmentsCardComponentProps = {
  appointment: ListedAppointment;
  /**
   * Comes from the list, so all its cards judge "over" and "started" by the same moment.
   */
  now: number;
  showDetails: (appointment: ListedAppointment) => void;
  addToCalendar: (appointment: ListedAppointment) => void;
};

/**
 * Statuses without an entry, BOOKED among them, take the booked colour. A missed appointment is
 * still BOOKED and so keeps that colour too.
 */
const edges: { [Status in AppointmentStatus]?: Color } = {
  NEEDS_ACTION: 'appointmentOpen',
  PROPOSED: 'appointmentOpen',
  CANCELLED: 'appointmentOff',
  FULFILLED: 'appointmentDone',
};

/**
 * With memo a card is drawn again when one of its props changes by identity. Callbacks created
 * anew on each render of the owner would undo the saving.
 */
export const AppointmentsCardComponent = memo((props: AppointmentsCardComponentProps) => {
  const { appointment, now, showDetails } = props;
  const { status, startTime, endTime, participantName, participantImage, colorCode, serviceName } = appointment;
  // Past ones show the date without the times. A missed appointment does not count here, as its
  // status is still BOOKED.
  const isPast = status === 'FULFILLED' || status === 'CANCELLED';
  return (
    <Card
      onPress={() => showDetails(appointment)}
      buttons={<State {...props} now={now} />}
      style={[styles.card, { borderLeftColor: colorOf(edges[status] ?? 'appointmentBooked') }]}
    >
      <View style={styles.row}>
        <View style={styles.when}>
          <Text face="manropeBold" size="TextH4">
            {formatTime(startTime, 'DD')}
          </Text>
          <Text size="small">{formatTime(startTime, 'MMM')}</Text>
          {!isPast && (
            <>
              <Text size="small">{formatTime(startTime, 'h:mm a')}</Text>
              <Icon name="arrow-down" size={14} color="neutral100Icon" />
              <Text size="small">{formatTime(endTime, 'h:mm a')}</Text>
            </>
          )}
        </View>
        <Avatar user={{ name: participantName, profilePicture: participantImage, colorCode }} size={48} />
        <View style={styles.words}>
          <Text face="manropeBold" size="entryTitle" numberOfLines={1}>
            {participantName}
          </Text>
          <Text size="note" color="mediumContrast" numberOfLines={2}>
            {serviceName}
          </Text>
        </View>
      </View>
    </Card>
  );
});

/** How it stands, and the one thing to do about it. */
function State({ appointment, now, showDetails, addToCalendar }: AppointmentsCardComponentProps) {
  // A missing calendar flag counts as not added. Once it is true, the button turns into a disabled
  // tick, so the same appointment cannot be added from here twice.
  const { status, startTime, addedInCalendar = false, feedback } = appointment;
  // Opens the details, where the step named on the button can be taken.
  const open = () => showDetails(appointment);
  if (status === 'NEEDS_ACTION') return <GradientButton text="Confirm Appointment" onPress={open} />;
  if (status === 'PROPOSED') return <Mark text="Awaiting Confirmation" tone="blue" />;
  if (status === 'CANCELLED') return <Mark text="Cancelled" />;
  if (status === 'FULFILLED') {
    // Turns null into undefined, so the rating component sees one form of "no rating".
    const rating = feedback?.rating ?? undefined;
    return <RatingComponent startingValue={rating} defaultRating={rating} />;
  }
  // From here on, the statuses handled above are ruled out and the clock decides. Over must be
  // tested before started, because a finished appointment has started as well: for 10:00 to 10:30,
  // a check at 10:45 would otherwise offer Start Session.
  if (isOver(appointment, now)) return <Mark text="You missed it" />;
  if (isTimeElapsed(startTime, now)) return <GradientButton text="Start Session" onPress={open} />;
  return (
    <View style={styles.row}>
      <IconButton
        name={addedInCalendar ? 'check-square' : 'calendar'}
        label={addedInCalendar ? 'In your calendar' : 'Add to calendar'}
        disabled={addedInCalendar}
        onPress={() => addToCalendar(appointment)}
      />
      <Countdown until={Date.parse(startTime)} text={countdownText} size="note" />
    </View>
  );
}

/**
 * Shared with the details screen. The row around the chip keeps it from being stretched over the
 * full width, as a column would do by default.
 */
export const Mark = ({ text, tone }: { text: string; tone?: 'blue' | 'bad' }) => (
  <View style={styles.row}>
    <Chip text={text} tone={tone} />
  </View>
);

/**
 * The edge colour given here is overridden by the card's own style, which comes later in the style
 * array.
 */
const styles = StyleSheet.create({
  card: { borderLeftWidth: 4, borderLeftColor: accents.appointmentBooked },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  when: { alignItems: 'center', minWidth: 60 },
  words: { flex: 1 },
});

/*
 * Draws one appointment as a pressable card: a line with date and time, then the service, the
 * other participant, and optionally a rating, a status chip and one answer button. It keeps no
 * state; what varies comes from the appointment and a few flags set by the parent. Each callback
 * is given the appointment itself, so a list can share the same functions between its cards. The
 * exported component is memoized and redraws only when a prop changes by reference.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Appointment } from '../../api/records';
import { sessionText } from '../../appointments/appointments';
import { formatTime } from '../../services/times';
import { accents, colors, type Tone } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { Icon } from '../icon/Icon';
import { Chip } from '../marks/Chip';
import { StarRow } from '../marks/StarRow';
import { Text } from '../text/Text';

export type CommonAppointmentBoxProps<Shown extends Appointment> = {
  /**
   * The type parameter lets a caller pass a richer record than `Appointment` and get that same
   * type back in the callbacks, without a cast.
   */
  appointment: Shown;
  /** Behind the provider's initial, where there is no picture. */
  colorCode?: string;
  /** The word stands in place of the date. */
  today?: boolean;
  /**
   * Without a text no chip is drawn, and `apptStatusTone` then has no effect.
   */
  apptStatusText?: string;
  apptStatusTone?: Tone;
  /** What can be answered to a request; one whose time has passed can only be called off. */
  answer?: 'confirm' | 'cancel';
  /**
   * Passed as `isLoading` to whichever answer button is drawn. Without `answer` there is no button
   * and this has no effect.
   */
  isAnswering?: boolean;
  /**
   * Keep these three functions stable between renders, for instance with `useCallback`. An inline
   * function in the parent is new each time, so `memo` would find a changed prop and redraw every
   * card.
   */
  onPress: (appointment: Shown) => void;
  onConfirm: (appointment: Shown) => void;
  onCancel: (appointment: Shown) => void;
};

/**
 * Generic functions lose their type parameter when passed through `memo`, which is why the export
 * below casts the result back to the type of this function.
 */
function AppointmentBox<Shown extends Appointment>(props: CommonAppointmentBoxProps<Shown>) {
  const { appointment, colorCode, today = false, answer, isAnswering, onPress, onConfirm, onCancel } = props;
  const { startTime, endTime, serviceName, serviceDuration, participantName, participantImage } = appointment;
  // Feedback may be absent. The check below is for a number rather than for truthiness, so a
  // rating of 0 would still be drawn, as "0.0", while a missing one draws nothing. A rating of 4
  // reads "4.0".
  const rating = appointment.feedback?.rating;
  // Several cards in a list can carry the same short button text, so the label adds the service
  // and the start, as in "Confirm Intake, Mar 05, ..." for an appointment on 5 March.
  const which = `${serviceName}, ${formatTime(startTime, 'MMM DD, h:mm a')}`;
  // `answer` picks at most one button: "confirm" or "cancel". When it is left out, `buttons` is
  // undefined. The `today` flag swaps the date for the word and tints the line; it is taken from
  // the parent and not worked out from `startTime`.
  return (
    <Card
      flush
      onPress={() => onPress(appointment)}
      buttons={
        answer === 'confirm' ? (
          <PrimaryButton
            isFinal
            text="Confirm"
            label={`Confirm ${which}`}
            isLoading={isAnswering}
            onPress={() => onConfirm(appointment)}
          />
        ) : answer === 'cancel' ? (
          <PrimaryButton
            look="bad"
            text="Cancel"
            label={`Cancel ${which}`}
            isLoading={isAnswering}
            onPress={() => onCancel(appointment)}
          />
        ) : undefined
      }
    >
      <View style={[styles.when, today && styles.today]}>
        {today ? (
          <View style={styles.word}>
            <Icon name="calendar" size={18} color="primaryIcon" />
            <Text face="manropeBold" size="note" color="primaryText">
              Today
            </Text>
          </View>
        ) : (
          <Text face="manropeMedium" size="note">
            {formatTime(startTime, 'MMM DD, YYYY')}
          </Text>
        )}
        <Text size="note" color={today ? 'highContrast' : 'mediumContrast'}>
          {`${formatTime(startTime, 'h:mm a')} - ${formatTime(endTime, 'h:mm a')}`}
        </Text>
      </View>
      <View style={[styles.what, today && styles.belowBand]}>
        <Text face="manropeBold" size="entryTitle">
          {serviceName}
        </Text>
        <View style={styles.who}>
          <View>
            <Avatar user={{ name: participantName, profilePicture: participantImage, colorCode }} size={48} />
            {participantImage && <View style={styles.dot} />}
          </View>
          <View style={styles.words}>
            <Text size="note">{participantName}</Text>
            <Text size="small" color="lowContrast">
              {sessionText(serviceDuration)}
            </Text>
            {typeof rating === 'number' && (
              <View style={styles.rating}>
                <StarRow value={rating} />
                <Text size="small" color="lowContrast">
                  {rating.toFixed(1)}
                </Text>
              </View>
            )}
            {props.apptStatusText && (
              <View style={styles.state}>
                <Chip text={props.apptStatusText} tone={props.apptStatusTone} />
              </View>
            )}
          </View>
        </View>
      </View>
    </Card>
  );
}

/** The card of one appointment in a list. */
export const CommonAppointmentBox = memo(AppointmentBox) as typeof AppointmentBox;

/**
 * `belowBand` must stay after `what` in the style array, since the later entry wins and raises the
 * top padding from 6 to 12 under the tinted line. The dot is 16 wide with a radius of 8, hence a
 * circle; its border of 2 on each side leaves 12 of colour, and the negative offsets let it hang
 * over the picture's corner.
 */
const styles = StyleSheet.create({
  when: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingTop: 14,
    paddingHorizontal: 16,
  },
  today: { paddingVertical: 8, backgroundColor: colors.primaryColorBG },
  word: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  what: { gap: 12, paddingTop: 6, paddingHorizontal: 16, paddingBottom: 16 },
  belowBand: { paddingTop: 12 },
  who: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  state: { alignItems: 'flex-start', marginTop: 6 },
  dot: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 16,
    height: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colors.white,
    backgroundColor: accents.offline,
  },
});

/*
 * Sorts the week's appointments by status into a completed and a scheduled row, each with its own
 * text for when it is empty. It loads nothing itself: the data, the loading flag and the retry
 * come in as props. Loading is handled first, then missing data, so the rows below can rely on
 * having a list. A week with an empty list also gets a button that hands over to onSchedule.
 */
import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { AppContentLoader } from 'ov-mobile-shared/src/components/skeletons/AppContentLoader';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { StyleSheet, View } from 'react-native';
import { Row } from './Row';
import { SessionSummaryCard } from './SessionSummaryCard';

/** The appointments of the shown week, as they are loaded. */
export type WeekAppointments = { data?: Appointment[]; isLoading: boolean; loadAgain: () => void };

/** The sessions of a week. One without any leads to the booking. */
export function AppointmentsDrawer({
  data,
  isLoading,
  loadAgain,
  onSchedule,
}: WeekAppointments & { onSchedule: () => void }) {
  // Checked before the data, so the placeholder also shows while a list that is already there is
  // loading again.
  if (isLoading) return <AppContentLoader type="i-statements" numItems={3} />;
  // No list after loading counts as a failure. An empty list is truthy and passes on to the rows.
  if (!data) return <FailedState onRetry={loadAgain} />;
  // Keeps the order of the list. An appointment with a status other than the two asked for below
  // appears in neither row.
  const withStatus = (status: Appointment['status']) => data.filter((one) => one.status === status);
  const completed = withStatus('FULFILLED');
  const scheduled = withStatus('BOOKED');
  // The plural starts above 1, and Row hides the count when it has no cards, so zero needs no
  // wording. The button looks at the whole list, not at the two rows.
  return (
    <>
      <Row
        title="Completed"
        count={`${completed.length} appointment${completed.length > 1 ? 's' : ''}`}
        none="No appointments completed this week."
      >
        {completed.map(({ appointmentId, serviceName }) => (
          <SessionSummaryCard key={appointmentId} mainTitle={serviceName} />
        ))}
      </Row>
      <Row title="Scheduled" count={`${scheduled.length} appointments`} none="No appointments scheduled this week.">
        {scheduled.map(({ appointmentId, serviceName, startTime }) => (
          <SessionSummaryCard
            key={appointmentId}
            mainTitle={serviceName}
            scheduleTime={`Scheduled on ${formatTime(startTime, 'MMMM D, h:mm A')}`}
          />
        ))}
      </Row>
      {data.length === 0 && (
        <View style={styles.button}>
          <PrimaryButton inCard text="Schedule" iconName="calendar" onPress={onSchedule} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 12 } });

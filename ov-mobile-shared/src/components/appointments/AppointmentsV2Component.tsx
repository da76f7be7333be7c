import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Appointment } from '../../api/records';
import { isToday, type SegmentId, segmentsOf, stateOf } from '../../appointments/appointments';
import { DEFAULT_AVATAR_COLOR } from '../../constants/pictures';
import { isTimeElapsed } from '../../services/times';
import { SearchFloatingButton } from '../buttons/SearchFloatingButton';
import { CommonSegmentHeader } from '../headers/CommonSegmentHeader';
import { SliderSearch } from '../headers/SliderSearch';
import { EmptyState } from '../marks/EmptyState';
import { ListPage } from '../page/ListPage';
import { ContentLoader } from '../skeletons/ContentLoader';
import { useMinute } from '../times/useMinute';
import { CommonAppointmentBox } from './CommonAppointmentBox';
import { searchAppointments } from './search';

const segments: { title: string; segmentId: SegmentId }[] = [
  { title: 'Pending', segmentId: 'pending' },
  { title: 'Current', segmentId: 'current' },
  { title: 'Past', segmentId: 'past' },
];

const nothing: Record<SegmentId, { title: string; kind: string }> = {
  pending: { title: 'No pending appointments', kind: 'pending' },
  current: { title: 'No current appointments', kind: 'current' },
  past: { title: 'No past appointments', kind: 'completed' },
};

/** How long the sign of a refresh turns. */
const REFRESH = 3000;

type Person = { connectionId: string; colorCode?: string };

type AppointmentsV2ComponentProps<Shown extends Appointment> = {
  appointments: Shown[];
  connections: { activeConnections: Person[]; pastConnections: Person[] };
  loaders: Record<SegmentId, boolean>;
  /** Whose last load failed. */
  failures: Partial<Record<SegmentId, boolean>>;
  /** The request that is being answered. */
  answeringId?: string;
  showAppointmentDetails: (appointment: Shown) => void;
  confirmAppointment: (appointment: Shown) => void;
  cancelAppointment: (appointment: Shown) => void;
  /** Behind what shows. */
  refreshAppointments: () => void;
  startBookingFlow: () => void;
  /** Receives, once, the function that selects a list from outside. */
  setTabControl?: (openSegment: (segmentId: SegmentId) => void) => void;
};

/** All appointments of a member, in three lists, with a search over them. */
export function AppointmentsV2Component<Shown extends Appointment>(props: AppointmentsV2ComponentProps<Shown>) {
  const { appointments, connections, loaders, failures, answeringId, startBookingFlow, refreshAppointments } = props;
  const now = useMinute();
  const [segmentId, setSegmentId] = useState<SegmentId>('pending');
  const [found, setFound] = useState<Shown[]>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const shown = segmentsOf(found ?? appointments, now);

  const openSegment = useRef((_: SegmentId) => {});
  // What waits for an answer comes to the front after a load, unless the member has turned to another list meanwhile.
  const isToMove = useRef(false);
  const followLoading = useEffectEvent(() => {
    if (isToMove.current && !loaders.current && shown.pending.length > 0) openSegment.current('pending');
    isToMove.current = loaders.current;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of a load is what counts
  useEffect(() => followLoading(), [loaders.current]);
  useEffect(() => {
    if (!isRefreshing) return;
    const timer = setTimeout(() => setIsRefreshing(false), REFRESH);
    return () => clearTimeout(timer);
  }, [isRefreshing]);

  const refresh = () => {
    setIsRefreshing(true);
    refreshAppointments();
  };
  const colorOf = (providerId: string) =>
    [...connections.activeConnections, ...connections.pastConnections].find(
      ({ connectionId }) => connectionId === providerId,
    )?.colorCode ?? DEFAULT_AVATAR_COLOR;

  const { title, kind } = nothing[segmentId];
  const hasFailed = failures[segmentId];
  const isLoading = loaders[segmentId] || (hasFailed && isRefreshing); // after "Retry" too
  const isBare = !found && !isLoading && !hasFailed && shown[segmentId].length === 0;
  // On a short screen it would lie over the explanation, which has the same button.
  const isCovering = useWindowDimensions().height < 640 && isBare;
  return (
    <ListPage
      header={
        <SliderSearch
          options={{
            screenTitle: 'Appointments',
            searchFieldPlaceholder: 'Search Appointments',
            listItems: appointments,
            filter: searchAppointments,
          }}
          propagate={(items) => setFound(items === appointments ? undefined : items)}
        />
      }
      top={
        <CommonSegmentHeader
          segments={segments}
          segmentChanged={(id) => {
            isToMove.current = false;
            setSegmentId(id);
          }}
          setTabControl={(control) => {
            openSegment.current = control;
            props.setTabControl?.(control);
          }}
        />
      }
      // A search begins at the top, with the few rows that are in sight: it answers at once.
      list={found ? `${segmentId} found` : segmentId}
      rows={shown[segmentId]}
      keyExtractor={({ appointmentId }) => appointmentId}
      renderItem={({ item }) => {
        const state = stateOf(item, now);
        return (
          <CommonAppointmentBox
            appointment={item}
            colorCode={item.participantImage ? undefined : colorOf(item.participantId)}
            today={isToday(item, now)}
            apptStatusText={state?.text}
            apptStatusTone={state?.tone}
            answer={segmentId === 'pending' ? (isTimeElapsed(item.endTime, now) ? 'cancel' : 'confirm') : undefined}
            isAnswering={item.appointmentId === answeringId}
            onPress={props.showAppointmentDetails}
            onConfirm={props.confirmAppointment}
            onCancel={props.cancelAppointment}
          />
        );
      }}
      status={isLoading ? 'loading' : hasFailed ? 'failed' : undefined}
      skeleton={<ContentLoader type="appt-v2" numItems={4} />}
      empty={
        found ? (
          <EmptyState picture="nothing-found" title={title} />
        ) : (
          <EmptyState
            picture="no-appointments"
            title={title}
            text={`You have no ${kind} appointments. If you don’t think this is right, then check your scheduled appointments or reach out to your provider.`}
            buttonText="Book appointment"
            onPress={startBookingFlow}
          />
        )
      }
      onRefresh={refresh}
      isRefreshing={isRefreshing}
      floating={!isCovering && <SearchFloatingButton icon="plus" label="Book appointment" onPress={startBookingFlow} />}
    />
  );
}

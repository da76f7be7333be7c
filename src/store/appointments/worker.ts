import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { formatTime, timeZoneName } from 'ov-mobile-shared/src/services/times';
import { all } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, showError } from '../core/effects';
import { droppedWhileBusy, latestWins, onceMore } from '../core/ways';
import * as Type from './actionTypes';
import type { ShownAppointment } from './types';

const PAGE_SIZE = 30;

/** The lists that the back end keeps, and the actions that tell of each. */
const LISTS = [
  {
    type: 'CURRENT',
    asked: Type.APPOINTMENTS_FETCH_CURRENT,
    fetched: Type.APPOINTMENTS_CURRENT_FETCHED,
    failed: Type.APPOINTMENTS_FETCH_CURRENT_FAILED,
  },
  {
    type: 'PAST',
    asked: Type.APPOINTMENTS_FETCH_PAST,
    fetched: Type.APPOINTMENTS_PAST_FETCHED,
    failed: Type.APPOINTMENTS_FETCH_PAST_FAILED,
  },
  {
    type: 'PENDING',
    asked: Type.APPOINTMENTS_FETCH_PENDING,
    fetched: Type.APPOINTMENTS_PENDING_FETCHED,
    failed: Type.APPOINTMENTS_FETCH_PENDING_FAILED,
  },
] as const;
type List = (typeof LISTS)[number];

export function* appointmentsWorker(): Saga {
  yield* latestWins([Type.APPOINTMENTS_FETCH, Type.APPOINTMENTS_FETCH_SILENT], loadLists);
  yield* droppedWhileBusy(Type.APPOINTMENTS_ADD_TO_CALENDER, addToCalendar);
  yield* onceMore(Type.FETCH_ALL_SERVICES, loadServices);
}

function* loadLists({
  type,
}: ActionOf<typeof Type.APPOINTMENTS_FETCH | typeof Type.APPOINTMENTS_FETCH_SILENT>): Saga<Failure | undefined> {
  const refresh = type === Type.APPOINTMENTS_FETCH_SILENT;
  const failures = yield* all(LISTS.map((list) => loadList(list, refresh)));
  const failure = failures.find((one) => one !== undefined);
  const appointments = yield* select((state) => state.appointments.appointments);
  yield* put(
    failure
      ? { type: Type.APPOINTMENTS_FETCH_FAILED, errorMsg: failure.message }
      : { type: Type.APPOINTMENTS_FETCHED, payload: { appointments } },
  );
  return failure;
}

/** Page by page. Gives back what went wrong. */
function* loadList({ type, asked, fetched, failed }: List, refresh: boolean): Saga<Failure | undefined> {
  yield* put({ type: asked, payload: { size: PAGE_SIZE, refresh } });
  let initialFetch = true;
  for (let page = 0, isLast = false; !isLast; page++) {
    const reply = yield* loadPage(type, page);
    if (isErrorReply(reply)) {
      yield* put({ type: failed, errorMsg: messageOf(reply) });
      return failureOf(reply);
    }
    const { results, total } = reply;
    isLast = !((page + 1) * PAGE_SIZE < total);
    if (!results.length && !isLast) continue;
    yield* put({ type: fetched, payload: { appointments: results, initialFetch } });
    initialFetch = false;
  }
}

function* loadPage(type: List['type'], page: number) {
  const { AppointmentService, AuthStore } = yield* outside();
  const userId = yield* select(({ auth }) => auth.meta?.userId ?? '');
  const query = { userId, timezone: timeZoneName(), type, page, size: PAGE_SIZE };
  return yield* ask(async () => {
    const reply = await AppointmentService.getAppointmentsV2(query);
    if (isErrorReply(reply)) return reply;
    const results = reply.results.map(async (appointment) => {
      const marker = await AuthStore.hasCalendarEvent(appointment.appointmentId);
      return { ...shown(appointment), addedInCalendar: marker === appointment.appointmentId };
    });
    return { total: reply.total, results: await Promise.all(results) };
  });
}

/** With what every screen shows of it, on this device's clock. */
function shown(appointment: Appointment): Omit<ShownAppointment, 'addedInCalendar'> {
  const { startTime, endTime, participantImage: profilePicture } = appointment;
  return {
    ...appointment,
    date: formatTime(startTime, 'DD'),
    month: formatTime(startTime, 'MMM'),
    year: formatTime(startTime, 'YYYY'),
    startText: formatTime(startTime, 'h:mm a'),
    endText: formatTime(endTime, 'h:mm a'),
    profilePicture,
    avatar: profilePicture ? getAvatar({ profilePicture }) : null,
  };
}

function* addToCalendar({ payload: { onSave, ...event } }: ActionOf<typeof Type.APPOINTMENTS_ADD_TO_CALENDER>): Saga {
  const { AlertUtil, AuthStore, calendar } = yield* outside();
  const isSaved = yield* ask(() => calendar.addToCalendar(event));
  if (isErrorReply(isSaved)) yield* showError('Permission not granted.');
  if (isSaved !== true) return;
  yield* ask(() => AuthStore.setCalendarEvent(event.appointmentId));
  AlertUtil.showSuccessMessage('Appointment Successfully saved in calendar.');
  yield* put({ type: Type.APPOINTMENTS_FETCH_SILENT, isQuiet: true });
  onSave?.();
}

function* loadServices(): Saga<Failure | undefined> {
  const { SchedulingService } = yield* outside();
  const reply = yield* ask(() => SchedulingService.getAllServices());
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: Type.ALL_SERVICES_FAILED, payload: { errorMsg: messageOf(reply) } });
    return failureOf(reply);
  }
  yield* put({ type: Type.ALL_SERVICES_FETCHED, payload: reply });
}

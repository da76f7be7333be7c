import { GET_CONNECTIONS_SILENT } from '../connections/actionTypes';
import { asker, creator } from '../core/actions';
import {
  APPOINTMENTS_ADD_TO_CALENDER,
  APPOINTMENTS_FETCH,
  APPOINTMENTS_FETCH_SILENT,
  FETCH_ALL_SERVICES,
} from './actionTypes';

export const appointmentsActionCreators = {
  fetchAppointments: asker(APPOINTMENTS_FETCH),
  fetchAppointmentsSilently: asker(APPOINTMENTS_FETCH_SILENT),
  addToCalender: creator(APPOINTMENTS_ADD_TO_CALENDER),
  refreshConnections: asker(GET_CONNECTIONS_SILENT),
  fetchAllServices: asker(FETCH_ALL_SERVICES),
};

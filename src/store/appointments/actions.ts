import { GET_CONNECTIONS_SILENT } from '../connections/actionTypes';
import { creator } from '../core/actions';
import {
  APPOINTMENTS_ADD_TO_CALENDER,
  APPOINTMENTS_FETCH,
  APPOINTMENTS_FETCH_SILENT,
  FETCH_ALL_SERVICES,
} from './actionTypes';

export const appointmentsActionCreators = {
  fetchAppointments: creator(APPOINTMENTS_FETCH),
  fetchAppointmentsSilently: creator(APPOINTMENTS_FETCH_SILENT),
  addToCalender: creator(APPOINTMENTS_ADD_TO_CALENDER),
  refreshConnections: creator(GET_CONNECTIONS_SILENT),
  fetchAllServices: creator(FETCH_ALL_SERVICES),
};

/*
 * Makes the actions for appointments and services. `refreshConnections` sends a type of the
 * connections area, so what follows from it is not in this reducer.
 */
import { GET_CONNECTIONS_SILENT } from '../connections/actionTypes';
import { asker, creator } from '../core/actions';
import * as Type from './actionTypes';

export const appointmentsActionCreators = {
  fetchAppointments: asker(Type.APPOINTMENTS_FETCH),
  fetchAppointmentsSilently: asker(Type.APPOINTMENTS_FETCH_SILENT),
  addToCalender: creator(Type.APPOINTMENTS_ADD_TO_CALENDER),
  refreshConnections: asker(GET_CONNECTIONS_SILENT),
  fetchAllServices: asker(Type.FETCH_ALL_SERVICES),
};

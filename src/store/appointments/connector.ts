/*
 * Joins five slices with two sets of actions; for a name in both, the profile's wins.
 */
import { connector } from '../core/connect';
import { profileActionCreators } from '../profile/actions';
import { appointmentsActionCreators } from './actions';

export const connectAppointments = connector(['appointments', 'auth', 'connections', 'profile', 'payment'], {
  ...appointmentsActionCreators,
  ...profileActionCreators,
});

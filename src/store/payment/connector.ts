import { connector } from '../core/connect';
import { paymentActionCreators } from './actions';

export const connectPayment = connector(['auth', 'payment', 'connections', 'profile'], paymentActionCreators);

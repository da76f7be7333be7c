import { connector } from '../core/connect';
import { kelvoActionCreators } from './actions';

export const connectKelvo = connector(['kelvo', 'auth'], kelvoActionCreators);

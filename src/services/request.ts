import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';

/** A call of the back end. Every service operation is one, and gives back what it gives back. */
export const request: HttpClient['request'] = (...call) => HttpClient.getInstance().request(...call);

import { withLists } from 'ov-mobile-shared/src/api/lists';
import { HttpClient } from 'ov-mobile-shared/src/services/HttpClient';

/** A call of the back end. Every service operation is one, and gives back what it gives back. */
export const request: HttpClient['request'] = async (endpoint, ...options) =>
  withLists(endpoint, await HttpClient.getInstance().request(endpoint, ...options));

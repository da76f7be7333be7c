/*
 * Looks up what a booking needs: services, providers, times and reviews. Each method passes its
 * arguments to `request` as query or path parameters and returns the promise, keeping nothing.
 */
import type { Query } from 'ov-mobile-shared/src/api/contract';
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { request } from './request';

/** What can be booked, with whom and when. */
export const SchedulingService = {
  getAllServices: () => request(ApiEndpoints.GET_ALL_SERVICES),

  listProviders: () => request(ApiEndpoints.LIST_APPOINTMENT_ELIGIBLE_PROVIDERS),

  // Shares its endpoint with getServicesByType; only the query decides whether services are picked
  // by provider or by type. Private ones are asked for only when the caller passes true.
  getProviderServices: (providerId: Id, viewPrivate = false) =>
    request(ApiEndpoints.GET_PROVIDER_SERVICES, { queryParams: { providerId, viewPrivate } }),

  getServicesByType: (serviceType: string) =>
    request(ApiEndpoints.GET_PROVIDER_SERVICES, { queryParams: { serviceType } }),

  searchSchedule: (queryParams: Query<'SEARCH_SCHEDULE_V2'>) =>
    request(ApiEndpoints.SEARCH_SCHEDULE_V2, { queryParams }),

  getAllServiceTypes: () => request(ApiEndpoints.GET_ALL_SERVICE_TYPES),

  /** "NOT_FOUND" means: no reviews yet. */
  getProviderFeedbackSummary: (providerId: Id) =>
    request(ApiEndpoints.GET_FEEDBACK_SUMMARY, { pathParams: { providerId } }),

  getProviderFeedback: (queryParams: Query<'GET_PROVIDER_REVIEWS'>) =>
    request(ApiEndpoints.GET_PROVIDER_REVIEWS, { queryParams }),
};

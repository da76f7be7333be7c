/** What shows appointments, by name. The older views are here for other apps: no screen of this one has them. */
import { lazy } from 'react';

export { BookAppointmentModal } from './BookAppointmentModal';
export { CommonAppointmentBox } from './CommonAppointmentBox';
export { CommonApptDetailBox } from './CommonApptDetailBox';
export { ProviderCard } from './ProviderCard';
export { ServiceCard } from './ServiceCard';

/**
 * `lazy` expects a module with a default export, but these files export by name, so each loader
 * wraps the named component in an object with `default`. The file is fetched when the component is
 * first rendered, and a `Suspense` boundary is needed above it.
 */
export const AppointmentConfirmedComponent = lazy(async () => ({
  default: (await import('./AppointmentConfirmedComponent')).AppointmentConfirmedComponent,
}));
export const AppointmentDetailV2Component = lazy(async () => ({
  default: (await import('./AppointmentDetailV2Component')).AppointmentDetailV2Component,
}));
export const AppointmentsV2Component = lazy(async () => ({
  default: (await import('./AppointmentsV2Component')).AppointmentsV2Component,
}));
export const ApptConfirmDetailsV2Component = lazy(async () => ({
  default: (await import('./ApptConfirmDetailsV2Component')).ApptConfirmDetailsV2Component,
}));
/**
 * Each of these calls must stay at module level. Made inside a component, `lazy` would give a new
 * type on every render, and React would remount the screen and lose state such as the chosen day.
 */
export const SelectDateTimeV2Component = lazy(async () => ({
  default: (await import('./SelectDateTimeV2Component')).SelectDateTimeV2Component,
}));
export const SelectServiceV2Component = lazy(async () => ({
  default: (await import('./SelectServiceV2Component')).SelectServiceV2Component,
}));
export const AppointmentConfirmDetailsComponent = lazy(async () => ({
  default: (await import('./older/AppointmentConfirmDetailsComponent')).AppointmentConfirmDetailsComponent,
}));
export const AppointmentDetailsComponent = lazy(async () => ({
  default: (await import('./older/AppointmentDetailsComponent')).AppointmentDetailsComponent,
}));
export const AppointmentSelectDateTimeComponent = lazy(async () => ({
  default: (await import('./older/AppointmentSelectDateTimeComponent')).AppointmentSelectDateTimeComponent,
}));
export const AppointmentSelectServiceComponent = lazy(async () => ({
  default: (await import('./older/AppointmentSelectServiceComponent')).AppointmentSelectServiceComponent,
}));
/**
 * `lazy` remembers the outcome of its import, a failed one included, so a failure reaches the
 * nearest error boundary and rendering the same component again does not retry it.
 */
export const AppointmentsListComponent = lazy(async () => ({
  default: (await import('./older/AppointmentsListComponent')).AppointmentsListComponent,
}));

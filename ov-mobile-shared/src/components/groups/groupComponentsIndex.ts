/** What shows groups, by name. */
import { lazy } from 'react';

/**
 * Each module is loaded when its component is first rendered, so a `Suspense` has to stand above
 * it. `lazy` wants a `default`, hence the wrapping of the named export.
 */
export const AddMembersComponent = lazy(async () => ({
  default: (await import('./AddMembersComponent')).AddMembersComponent,
}));
export const CreateGroupComponent = lazy(async () => ({
  default: (await import('./CreateGroupComponent')).CreateGroupComponent,
}));
export const GroupCallComponent = lazy(async () => ({
  default: (await import('./GroupCallComponent')).GroupCallComponent,
}));
export const GroupDetailComponent = lazy(async () => ({
  default: (await import('./GroupDetailComponent')).GroupDetailComponent,
}));

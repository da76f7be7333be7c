import type { ComponentType } from 'react';
import type { ScreenProps } from '../../services/routing';

/** A screen that begins anew when it is opened about something else: its filters and choices belong to what it was about. */
export const anew =
  <Params,>(Screen: ComponentType<ScreenProps<Params>>, about: (params: Params) => unknown) =>
  (props: ScreenProps<Params>) => <Screen key={JSON.stringify(about(props.route.params))} {...props} />;

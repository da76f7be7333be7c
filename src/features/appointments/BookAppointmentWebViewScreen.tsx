import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { WebPage } from 'ov-mobile-shared/src/platform/WebPage';
import { useEffect, useState } from 'react';
import { MascotLoader } from '../../components/MascotLoader';
import type { BookingWebViewParams } from '../../flows/booking';
import { leave } from '../../flows/places';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectAppointments } from '../../store/appointments/connector';
import { bookingAddress } from './bookingAddress';
import { CareTeamPicker } from './CareTeamPicker';

const useLists = connectAppointments(() => ({}));

/** Members book on the service's own page. Who has chosen nobody yet is asked with whom first. */
export function BookAppointmentWebViewScreen({ route, navigation }: ScreenProps<BookingWebViewParams | undefined>) {
  const params = route.params ?? {};
  const { fetchAppointmentsSilently } = useLists();
  const opened = bookingAddress(params);
  const [picked, setPicked] = useState<{ opened: string; provider: string }>();
  const selectedProvider = params.selectedProvider || (picked?.opened === opened ? picked.provider : undefined);

  // The page does not say what was booked.
  useEffect(() => () => void fetchAppointmentsSilently(), [fetchAppointmentsSilently]);

  const close = () => {
    const { returnScreenName } = params;
    if (!returnScreenName) return leave(navigation);
    const screen = Screens[returnScreenName];
    // Alone on the stack, this screen would stay below the one that it leads to.
    if (navigation.canGoBack()) (navigation.navigate as (name: string) => void)(screen);
    else navigation.replace(Screens.TAB_VIEW, { screen });
  };
  useSystemBack(close);

  const header = { title: 'Book appointment', right: <IconButton name="x" label="Close" onPress={close} /> };
  if (!selectedProvider)
    return (
      <CareTeamPicker {...header} memberId={params.memberId} onPicked={(provider) => setPicked({ opened, provider })} />
    );
  return (
    <Page {...header} scroll={false}>
      <WebPage
        url={bookingAddress({ ...params, selectedProvider })}
        title="Book appointment"
        loader={<MascotLoader />}
        failed={FailedState}
        style={{ flex: 1 }}
      />
    </Page>
  );
}

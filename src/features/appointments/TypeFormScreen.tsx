import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { WebPage } from 'ov-mobile-shared/src/platform/WebPage';
import { MascotLoader } from '../../components/MascotLoader';
import { leave } from '../../flows/places';
import type { ScreenProps } from '../../services/routing';

export interface TypeFormParams {
  name: string;
  formUrl: string;
}

/** A form that stands somewhere on the web. */
export function TypeFormScreen({ route, navigation }: ScreenProps<TypeFormParams | undefined>) {
  const { name = '', formUrl = '' } = route.params ?? {};
  return (
    <Page onBack={() => leave(navigation)} title={name} scroll={false}>
      {/^https?:/i.test(formUrl) ? (
        <WebPage url={formUrl} title={name} loader={<MascotLoader />} failed={FailedState} />
      ) : (
        <EmptyState picture="something-wrong" title="This form can’t be opened" />
      )}
    </Page>
  );
}

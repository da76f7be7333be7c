import { QuiblyLoader } from 'ov-mobile-shared/src/components/loading/QuiblyLoader';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { WebPage } from 'ov-mobile-shared/src/platform/WebPage';
import type { ScreenProps } from '../../services/routing';
import { leave } from './leave';

/** A form that stands somewhere on the web. */
export function TypeFormScreen({ route, navigation }: ScreenProps<{ name: string; formUrl: string }>) {
  const { name, formUrl } = route.params;
  return (
    <Page onBack={() => leave(navigation)} title={name} scroll={false}>
      {/^https?:/i.test(formUrl) && <WebPage url={formUrl} title={name} loader={<QuiblyLoader />} />}
    </Page>
  );
}

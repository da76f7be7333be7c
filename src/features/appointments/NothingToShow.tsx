import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';

/** For a page that was opened without what it is about. */
export const NothingToShow = ({ onBack }: { onBack: () => void }) => (
  <Page onBack={onBack}>
    <EmptyState picture="something-wrong" title="There is nothing to show here" />
  </Page>
);

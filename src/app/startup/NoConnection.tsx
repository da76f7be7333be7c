import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';

export function NoConnection({ onBack, onRetry }: { onBack?: () => void; onRetry: () => void }) {
  return (
    <Page onBack={onBack}>
      <EmptyState picture="no-network" title="Failed to connect to internet." buttonText="Retry" onPress={onRetry} />
    </Page>
  );
}

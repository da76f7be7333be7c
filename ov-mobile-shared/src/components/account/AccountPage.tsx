import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { QuiblyGreeting } from '../loading/QuiblyGreeting';
import { Page } from '../page/Page';

interface AccountPageProps {
  onBack?: () => void;
  isLoading?: boolean;
  children: ReactNode;
}

/** The layout of the forms that the mascot greets people on. */
export function AccountPage({ children, ...page }: AccountPageProps) {
  return (
    <Page {...page} background="white" style={styles.page}>
      <QuiblyGreeting />
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 20, paddingTop: 24 } });

import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { LongText } from 'ov-mobile-shared/src/components/text/LongText';
import type { ScreenProps } from '../../services/routing';
import { termsText } from './termsText';

export function TermsOfService({ navigation }: ScreenProps) {
  return (
    <Page onBack={() => navigation.goBack()} title="Terms of Service">
      <LongText text={termsText} look="terms" />
    </Page>
  );
}

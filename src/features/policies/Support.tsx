import { SupportInfoComponent } from 'ov-mobile-shared/src/components/policies/infoPages';
import type { ScreenProps } from '../../services/routing';

export function Support({ navigation }: ScreenProps) {
  return <SupportInfoComponent goBack={() => navigation.goBack()} />;
}

import { AboutInfoComponent } from 'ov-mobile-shared/src/components/policies/infoPages';
import type { ScreenProps } from '../../services/routing';

export function AboutScreen({ navigation }: ScreenProps) {
  return <AboutInfoComponent goBack={() => navigation.goBack()} />;
}

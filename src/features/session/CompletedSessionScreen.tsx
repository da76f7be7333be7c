import { TelehealthCompletedComponent } from 'ov-mobile-shared/src/components/session/TelehealthCompletedComponent';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { CompletedSessionParams } from './review';

export function CompletedSessionScreen({ route, navigation }: ScreenProps<CompletedSessionParams>) {
  return (
    <TelehealthCompletedComponent
      name={route.params.name}
      navigateToReview={(review) =>
        navigation.navigate(Screens.PRIVATE_FEEDBACK_SCREEN, { ...route.params, ...review })
      }
    />
  );
}

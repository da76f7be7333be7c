import { useNavigation } from '@react-navigation/native';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';

/** Says what priorities are for; without a text for its button there is nothing to add. */
export function NoPriorities({ buttonText }: { buttonText?: string }) {
  const navigation = useNavigation<Navigation>();
  return (
    <EmptyState
      picture="priorities"
      title="Add to your priorities"
      text="You don’t have any priority items selected. Most Orvanta guests find it helpful to focus on a few items at a time. These are highlighted as priorities."
      buttonText={buttonText}
      onPress={() => navigation.navigate(Screens.ADD_YOUR_PRIORITIES_SCREEN)}
    />
  );
}

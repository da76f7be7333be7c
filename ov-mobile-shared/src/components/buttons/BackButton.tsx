import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';

export function BackButton({ onPress }: { onPress?: () => void }) {
  return (
    <Press aria-label="Back" onPress={onPress} style={{ width: 44, minHeight: 44, justifyContent: 'center' }}>
      <Icon type="Entypo" name="chevron-thin-left" size={30} color="mainBlue" />
    </Press>
  );
}

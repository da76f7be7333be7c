import type { Color } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

type BackButtonProps = {
  onPress?: () => void;
  /** Stands beside the sign, where a talk goes back step by step. */
  text?: string;
  color?: Color;
};

export function BackButton({ onPress, text, color = 'mainBlue' }: BackButtonProps) {
  return (
    <Press
      aria-label={text ?? 'Back'}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 44, minHeight: 44 }}
    >
      <Icon type="Entypo" name="chevron-thin-left" size={text ? 24 : 30} color={color} />
      {text && (
        <Text face="manropeBold" color="primaryText">
          {text}
        </Text>
      )}
    </Press>
  );
}

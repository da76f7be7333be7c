import LottieView from 'lottie-react-native';
import { View } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useSeen } from '../motion/useSeen';
import type { AnimationProps } from './Animation.web';
import { Picture } from './Picture';

const animations = {
  'quibly-loading': require('../../../../assets/animations/quibly-loading.json'),
  'quibly-greeting': require('../../../../assets/animations/quibly-greeting.json'),
  'quibly-talking': require('../../../../assets/animations/quibly-talking.json'),
};

/** Quibly in motion, over and over. He rests while nobody can see him, and with reduced motion he sits still. */
export function Animation({ name, size }: AnimationProps) {
  const seen = useSeen();
  const reduced = useReducedMotion();
  if (reduced) return <Picture name="quibly" size={size} />;
  return (
    <View style={{ width: size, height: size }}>
      {seen && <LottieView source={animations[name]} autoPlay loop resizeMode="cover" style={{ flex: 1 }} />}
    </View>
  );
}

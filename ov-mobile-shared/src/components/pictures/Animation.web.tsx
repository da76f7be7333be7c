import { useReducedMotion } from '../motion/useReducedMotion';
import { Picture } from './Picture';
import { PlatformImage } from './PlatformImage';

const animations = {
  'quibly-loading': require('../../../../assets/animations/quibly-loading.svg'),
  'quibly-greeting': require('../../../../assets/animations/quibly-greeting.svg'),
  'quibly-talking': require('../../../../assets/animations/quibly-talking.svg'),
};

export type AnimationProps = { name: keyof typeof animations; size: number };

/** In the browser the drawing moves by itself, and only where it can be seen. */
export function Animation({ name, size }: AnimationProps) {
  const reduced = useReducedMotion();
  if (reduced) return <Picture name="quibly" size={size} />;
  return <PlatformImage source={animations[name]} fit="contain" style={{ width: size, height: size }} />;
}

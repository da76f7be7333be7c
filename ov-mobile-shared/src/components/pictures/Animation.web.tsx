import { useReducedMotion } from '../motion/useReducedMotion';
import { Picture, type PictureSize } from './Picture';
import { PlatformImage } from './PlatformImage';
import { type PictureName, stillOf } from './pictures';

const animations = {
  'quibly-loading': require('../../assets/animations/quibly-loading.svg'),
  'quibly-greeting': require('../../assets/animations/quibly-greeting.svg'),
  'quibly-talking': require('../../assets/animations/quibly-talking.svg'),
  'no-appointments': require('../../assets/animations/no-appointments.svg'),
  'no-articles': require('../../assets/animations/no-articles.svg'),
  'no-chats': require('../../assets/animations/no-chats.svg'),
  'no-groups': require('../../assets/animations/no-groups.svg'),
  'no-payments': require('../../assets/animations/no-payments.svg'),
  'no-reports': require('../../assets/animations/no-reports.svg'),
  'something-wrong': require('../../assets/animations/something-wrong.svg'),
  'learning-library': require('../../assets/animations/learning-library.svg'),
  'progress-report': require('../../assets/animations/progress-report.svg'),
  camera: require('../../assets/animations/camera.svg'),
  microphone: require('../../assets/animations/microphone.svg'),
  ready: require('../../assets/animations/ready.svg'),
  'waiting-room': require('../../assets/animations/waiting-room.svg'),
};

type AnimationName = keyof typeof animations;
export type AnimationProps = { name: AnimationName; size: PictureSize };

/** Whether there is a moving one of this picture. */
export const moves = (name: PictureName): name is PictureName & AnimationName => name in animations;

/** In the browser the drawing moves by itself, and only where it can be seen. */
export function Animation({ name, size }: AnimationProps) {
  const reduced = useReducedMotion();
  if (reduced) return <Picture name={stillOf(name)} size={size} />;
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  return <PlatformImage source={animations[name]} fit="contain" style={{ width, height }} />;
}

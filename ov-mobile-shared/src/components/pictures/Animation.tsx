import LottieView from 'lottie-react-native';
import { View } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useSeen } from '../motion/useSeen';
import type { AnimationProps } from './Animation.web';
import { Picture } from './Picture';
import { type PictureName, stillOf } from './pictures';

const animations = {
  'quibly-loading': () => require('../../assets/animations/quibly-loading.json'),
  'quibly-greeting': () => require('../../assets/animations/quibly-greeting.json'),
  'quibly-talking': () => require('../../assets/animations/quibly-talking.json'),
  'no-appointments': () => require('../../assets/animations/no-appointments.json'),
  'no-articles': () => require('../../assets/animations/no-articles.json'),
  'no-chats': () => require('../../assets/animations/no-chats.json'),
  'no-groups': () => require('../../assets/animations/no-groups.json'),
  'no-payments': () => require('../../assets/animations/no-payments.json'),
  'no-reports': () => require('../../assets/animations/no-reports.json'),
  'something-wrong': () => require('../../assets/animations/something-wrong.json'),
  'learning-library': () => require('../../assets/animations/learning-library.json'),
  'progress-report': () => require('../../assets/animations/progress-report.json'),
  camera: () => require('../../assets/animations/camera.json'),
  microphone: () => require('../../assets/animations/microphone.json'),
  ready: () => require('../../assets/animations/ready.json'),
  'waiting-room': () => require('../../assets/animations/waiting-room.json'),
};

/** Whether there is a moving one of this picture. */
export const moves = (name: PictureName): name is PictureName & AnimationProps['name'] => name in animations;

/** Quibly in motion, over and over. He rests while nobody can see him, and with reduced motion he sits still. */
export function Animation({ name, size }: AnimationProps) {
  const seen = useSeen();
  const reduced = useReducedMotion();
  if (reduced) return <Picture name={stillOf(name)} size={size} />;
  const [width, height] = typeof size === 'number' ? [size, size] : size;
  return (
    <View style={{ width, height }}>
      {seen && <LottieView source={animations[name]()} autoPlay loop resizeMode="cover" style={{ flex: 1 }} />}
    </View>
  );
}

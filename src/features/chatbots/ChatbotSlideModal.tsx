import { useReducedMotion } from 'ov-mobile-shared/src/components/motion/useReducedMotion';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { WaitingPage } from './WaitingCover';

interface ChatbotSlideModalProps {
  /** False takes it off the screen and keeps what was answered in it. */
  visible: boolean;
  /** The system's way back. */
  onClose: () => void;
  children: ReactNode;
}

const SLIDE = 350;

/**
 * Slides over the conversation from the right and shows its content once it has arrived. It is a layer of the screen and
 * no dialog of the system: another screen opens over it, and finds it unchanged on the way back.
 */
export function ChatbotSlideModal({ visible, onClose, children }: ChatbotSlideModalProps) {
  const { width } = useWindowDimensions();
  const reduced = useReducedMotion();
  const [place] = useState(() => new Animated.Value(1));
  const [hasArrived, setArrived] = useState(false);
  useEffect(() => {
    const motion = Animated.timing(place, {
      toValue: 0,
      duration: reduced ? 0 : SLIDE,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start(({ finished }) => finished && setArrived(true));
    return () => motion.stop();
  }, [place, reduced]);

  useSystemBack(visible ? onClose : undefined);

  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  return (
    <Animated.View style={[styles.layer, !visible && styles.away, { transform: [{ translateX }] }]}>
      {hasArrived ? children : <WaitingPage />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  away: { display: 'none' },
});

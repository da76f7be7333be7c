import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
import { progressOf } from './progress';
import { Ring } from './Ring';

type ProgressRingProps = {
  /** From 0 to 100. */
  percent: number;
  size: number;
  width?: number;
  color?: Color;
  trackColor?: Color;
  /** What goes on, in words. */
  label?: string;
  /** Stands in the middle. */
  children?: ReactNode;
};

export function ProgressRing({
  percent,
  size,
  width = 3,
  color = 'primaryIcon',
  trackColor = 'ringTrack',
  label,
  children,
}: ProgressRingProps) {
  const { value, says } = progressOf(percent, label);
  return (
    <View style={[styles.middle, { width: size, height: size }]}>
      {/* Beside the children, not around them: nobody would find a button in it. */}
      <View {...says} style={StyleSheet.absoluteFill}>
        <Ring size={size} width={width} part={value / 100} color={colorOf(color)} trackColor={colorOf(trackColor)} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });

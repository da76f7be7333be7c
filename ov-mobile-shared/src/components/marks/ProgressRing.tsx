import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Color, colorOf } from '../../styles/colors';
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
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.middle, { width: size, height: size }]}
    >
      <Ring
        size={size}
        width={width}
        part={Math.min(100, Math.max(0, percent)) / 100}
        color={colorOf(color)}
        trackColor={colorOf(trackColor)}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });

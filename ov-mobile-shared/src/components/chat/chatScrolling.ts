import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

export interface ChatScrollProps {
  /** Called, maybe often, while less than `NEAR_START` is left above what shows. */
  onNearStart: () => void;
  /** What stands above the first message, and changes when earlier ones are loaded. */
  head: ReactNode;
  /** What the reader has just written: it leads back to the end. */
  written?: string;
  children: ReactNode;
}

/** Two screens of a phone: more messages are there before anybody reaches them. */
export const NEAR_START = 1600;

export const styles = StyleSheet.create({
  list: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});

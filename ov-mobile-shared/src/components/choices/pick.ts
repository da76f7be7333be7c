import { StyleSheet } from 'react-native';
import { accents, colors } from '../../styles/colors';

/** How small answers look: days, times, amounts. What is chosen looks the same everywhere. */
export const pick = StyleSheet.create({
  tile: {
    minWidth: 64,
    minHeight: 76,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  blue: {
    borderColor: colors.mainBlue,
    backgroundColor: colors.primaryColorBG,
    boxShadow: `inset 0 0 0 1px ${colors.mainBlue}`,
  },
  pink: {
    borderColor: colors.mainPink,
    backgroundColor: colors.secondaryColorBG,
    boxShadow: `inset 0 0 0 1px ${colors.mainPink}`,
  },
  off: { borderColor: colors.borderColor, backgroundColor: colors.mediumContrastBG },
});

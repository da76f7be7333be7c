import { StyleSheet } from 'react-native';
import { accents, colors } from '../../styles/colors';

/** How answers look: small ones, as days, times and amounts, and those with a line of their own. */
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: accents.controlEdge,
    backgroundColor: colors.white,
  },
  // What is chosen looks the same everywhere.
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

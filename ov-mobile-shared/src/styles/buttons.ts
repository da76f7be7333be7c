import { responsive } from './responsive';
import { legacyFaces } from './text';

export const mediaButtons = responsive(
  {
    roundBtn: {
      ...legacyFaces.roboto,
      width: 138,
      height: 138,
      borderRadius: 100,
      flexDirection: 'column',
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: 'transparent',
      elevation: 0,
    },
    roundIcon: { width: 35, height: 35, marginBottom: 10 },
    roundText: { fontSize: 14, textAlign: 'center', width: 100, marginTop: 3 },
    prevNextText: { ...legacyFaces.roboto, fontSize: 13, paddingLeft: 25, paddingRight: 25 },
    startButtonBG: { width: '100%', height: 50, marginTop: 10, justifyContent: 'center', borderRadius: 3 },
  },
  [
    400,
    {
      roundBtn: { width: 120, height: 120 },
      roundIcon: { width: 30, height: 30 },
      roundText: { fontSize: 13, width: 85, paddingLeft: 0, paddingRight: 0 },
      prevNextText: { fontSize: 15, padding: 20, paddingLeft: 20, paddingRight: 20 },
    },
  ],
);

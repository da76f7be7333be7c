import { responsive } from '../../styles/responsive';

/** The width and the margins of whatever stands on a page. */
export const { column } = responsive(
  { column: { width: '100%', maxWidth: 560, alignSelf: 'center', paddingHorizontal: 24 } },
  [375, { column: { paddingHorizontal: 16 } }],
);

import { createContext } from 'react';

/** Below the row with the back control. */
export const BANNER_TOP = 56;
export const BANNER_HEIGHT = 30;

/** Whether the connection banner lies over the top of the page: the page then leaves room for it. */
export const BannerShown = createContext(false);

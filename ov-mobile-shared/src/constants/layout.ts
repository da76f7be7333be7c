// Heights of the header: plain screens, and the notches of three generations
export const HEADER_NORMAL = 70;
export const HEADER_X = 78;
export const HEADER_12 = 100;
export const HEADER_14_PRO = 100;

// Top margin of a profile's header block, with a notch and without
export const MARGIN_X = -42;
export const MARGIN_NORMAL = -18;

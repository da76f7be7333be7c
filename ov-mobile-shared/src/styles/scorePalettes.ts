/** The colours of one score band, by their place: what each paints, the outcome's page says. */
type Palette = readonly `#${string}`[];

const GOOD: Palette = ['#006122', '#008A31', '#38A300', '#3BAE3A', '#308629', '#6CFF48', '#359226', '#197A11'];

const palettes: Record<string, Palette> = {
  '#77c70b': GOOD,
  '#e03c3c': ['#a00f0f', '#C02525', '#E03C3C', '#FC7373', '#BB3838', '#D34747', '#CA3E3E', '#BB2424'],
  '#0092f1': ['#006eb6', '#0081D5', '#0092f1', '#33FEFE', '#1A85CC', '#23AFDD', '#1A8FDB', '#007CCD'],
  '#f18f14': ['#dd5b00', '#E57209', '#f18f14', '#FDF542', '#DF7A20', '#EBAA2C', '#EA8623', '#DD6E08'],
};

export function paletteOf(colorCode: string | null | undefined) {
  const [top = '#006122', middle = top, bottom = top, ring = top, track = top, , disc = top, edge = top] =
    palettes[colorCode ?? ''] ?? GOOD;
  return { top, middle, bottom, ring, track, disc, edge };
}

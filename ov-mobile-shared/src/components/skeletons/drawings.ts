import type { ViewStyle } from 'react-native';
import { colors } from '../../styles/colors';
import { styles as common } from '../../styles/common';

/** A grey shape, placed on its canvas. */
type Shape = ViewStyle;
type Canvas = { height: number; frame?: ViewStyle; shapes: Shape[] };
export type Drawing = { box?: ViewStyle; canvases: Canvas[] };

const bar = (left: number, top: number, width: ViewStyle['width'], height = 10): Shape => ({
  left,
  top,
  width,
  height,
});
const atRight = (right: number, top: number, width: number, height = 10): Shape => ({ right, top, width, height });
const circle = (left: number, top: number, size: number): Shape => ({
  left,
  top,
  width: size,
  height: size,
  borderRadius: size / 2,
});

/** A white card, 12 above the next one. */
const card: ViewStyle = { ...common.card, marginBottom: 12, overflow: 'hidden' };
/** An avatar with two lines beside it, 16 from the card's edges. */
const entry = (top: number, first: ViewStyle['width'], second: ViewStyle['width']) => [
  circle(16, top, 48),
  bar(76, top + 8, first, 12),
  bar(76, top + 30, second),
];

const chat: Drawing = { canvases: [{ height: 80, frame: card, shapes: entry(16, '35%', '60%') }] };

const provider: Drawing = {
  canvases: [
    {
      height: 232,
      frame: card,
      shapes: [
        circle(16, 16, 64),
        bar(96, 28, '40%', 14),
        bar(96, 54, '30%'),
        ...[0, 1, 2].map((place) => bar(16, 104 + place * 22, '88%')),
        bar(16, 180, '60%', 28),
      ],
    },
  ],
};

const answers = [0, 1, 2, 3].map((place) => bar(0, 320 + place * 76, '100%', 60));
const question = [bar(0, 80, '90%', 14), bar(0, 108, '100%', 14), bar(0, 136, '80%', 14), bar(0, 164, '95%', 14)];
const conversation = [...question, bar(0, 192, '50%', 14), ...answers];

/** The lists of the shared screens. */
export const shared = {
  chat,
  'chat-card': {
    canvases: [
      { height: 144, frame: card, shapes: [...entry(16, '45%', '25%'), bar(16, 84, '85%'), bar(16, 108, '60%')] },
    ],
  },
  'appt-v2': {
    canvases: [
      {
        height: 164,
        frame: card,
        shapes: [bar(16, 20, '25%'), atRight(16, 16, 72, 20), bar(16, 52, '75%', 14), ...entry(96, '40%', '30%')],
      },
    ],
  },
  slots: {
    canvases: [{ height: 64, frame: card, shapes: [bar(40, 25, 80, 14), bar(150, 30, 20, 4), bar(200, 25, 80, 14)] }],
  },
  checklist: { canvases: [{ height: 72, frame: card, shapes: [bar(16, 30, '50%', 12), atRight(16, 20, 32, 32)] }] },
  'provider-search-card': provider,
  'next-appointment': {
    canvases: [
      {
        height: 145,
        frame: card,
        shapes: [
          bar(16, 20, 60),
          bar(92, 20, 60),
          bar(168, 20, 60),
          bar(0, 50, '100%', 1),
          ...entry(72, '35%', '25%'),
          atRight(16, 90, 40),
        ],
      },
    ],
  },
  'chatBot-loader': {
    canvases: [{ height: 660, shapes: [bar(0, 16, 32, 32), atRight(0, 16, 32, 32), ...conversation] }],
  },
  /** A `PictureCard`: with its picture beside the words, on top of them. */
  'picture-beside': {
    canvases: [
      { height: 120, frame: card, shapes: [bar(0, 0, 108, 120), bar(124, 38, '45%', 12), bar(124, 66, '55%')] },
    ],
  },
  picture: {
    canvases: [
      { height: 260, frame: card, shapes: [bar(0, 0, '100%', 180), bar(24, 202, '60%', 14), bar(24, 228, '40%')] },
    ],
  },
  /** The sheet of a person: a face, a name, lines. */
  person: {
    canvases: [
      {
        height: 190,
        shapes: [
          { top: 0, alignSelf: 'center', width: 120, height: 120, borderRadius: 60 },
          { top: 136, alignSelf: 'center', width: 160, height: 16 },
          { top: 164, alignSelf: 'center', width: 100, height: 10 },
        ],
      },
      { height: 72, frame: card, shapes: [bar(16, 30, '50%', 12), atRight(16, 16, 40, 40)] },
      { height: 72, frame: card, shapes: [bar(16, 30, '40%', 12), atRight(16, 16, 40, 40)] },
    ],
  },
} satisfies Record<string, Drawing>;

/** The app's chatbots, provider lists and programme questions. */
export const own = {
  chat,
  'provider-search-card': provider,
  'i-statements': { canvases: [{ height: 72, frame: card, shapes: [bar(16, 20, 32, 32), bar(64, 30, '65%', 12)] }] },
  'chat-bot-questions': {
    box: { paddingTop: 50 },
    canvases: [{ height: 660, shapes: [...question, ...answers.slice(0, 3), bar(0, 590, '100%', 60)] }],
  },
  'chat-bot-loader': {
    box: { paddingTop: 8 },
    canvases: [
      {
        height: 420,
        frame: { backgroundColor: colors.white },
        shapes: [
          circle(0, 0, 56),
          bar(0, 72, '88%', 22),
          bar(0, 106, '56%', 22),
          bar(0, 140, '40%', 14),
          ...[0, 1, 2].map((place) => ({ ...bar(0, 178 + place * 76, '100%', 64), borderRadius: 8 })),
        ],
      },
    ],
  },
} satisfies Record<string, Drawing>;

import type { ViewStyle } from 'react-native';
import { accents, colors } from '../../styles/colors';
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

const line = { borderColor: accents.skeletonLine, borderTopWidth: 1, borderBottomWidth: 1, padding: 5 };
const row: ViewStyle = { ...line, marginBottom: -1, backgroundColor: colors.white };
const check: ViewStyle = { ...line, marginBottom: 5 };
const card = (marginBottom: number): ViewStyle => ({ marginBottom, minHeight: 150 });

const chat = { height: 70, frame: row, shapes: [circle(12, 13, 44), bar(70, 19, '35%'), bar(70, 41, '60%')] };

const provider: Drawing = {
  canvases: [
    {
      height: 270,
      shapes: [
        circle(0, 16, 88),
        bar(108, 38, '40%', 14),
        bar(108, 66, '30%'),
        bar(0, 128, '100%', 56),
        bar(0, 200, '100%', 56),
      ],
    },
  ],
};

const answers = [0, 1, 2, 3].map((place) => bar(0, 320 + place * 76, '100%', 60));
const question = [bar(0, 80, '90%', 14), bar(0, 108, '100%', 14), bar(0, 136, '80%', 14), bar(0, 164, '95%', 14)];
const conversation = [...question, bar(0, 192, '50%', 14), ...answers];

/** The lists of the shared screens. */
export const shared = {
  chat: { canvases: [chat] },
  'chat-card': {
    box: card(30),
    canvases: [
      { ...chat, shapes: [circle(12, 13, 44), bar(70, 19, '45%'), bar(70, 41, '25%')] },
      { height: 90, frame: row, shapes: [bar(12, 24, '85%'), bar(12, 50, '60%')] },
    ],
  },
  'appt-v2': {
    box: card(40),
    canvases: [
      {
        height: 170,
        frame: row,
        shapes: [
          bar(12, 16, '25%'),
          bar(130, 16, '25%'),
          bar(12, 44, '80%', 14),
          circle(12, 92, 52),
          bar(78, 104, '40%'),
          bar(78, 126, '30%'),
        ],
      },
    ],
  },
  slots: {
    canvases: [
      {
        height: 70,
        frame: { ...row, marginBottom: 8, borderRadius: 50, overflow: 'hidden' },
        shapes: [bar(40, 28, 80, 14), bar(150, 33, 20, 4), bar(200, 28, 80, 14)],
      },
    ],
  },
  checklist: { canvases: [{ height: 70, frame: check, shapes: [bar(12, 30, '50%'), atRight(12, 19, 32, 32)] }] },
  'provider-search-card': provider,
  'next-appointment': {
    canvases: [
      {
        height: 145,
        frame: {
          ...common.shadowBox,
          backgroundColor: colors.whiteColor,
          borderRadius: 12,
          marginBottom: 32,
          overflow: 'hidden',
        },
        shapes: [
          bar(16, 20, 60),
          bar(92, 20, 60),
          bar(168, 20, 60),
          bar(0, 50, '100%', 1),
          circle(16, 70, 52),
          bar(82, 82, '35%'),
          bar(82, 104, '25%'),
          atRight(16, 90, 40),
        ],
      },
    ],
  },
  'chatBot-loader': {
    canvases: [{ height: 660, shapes: [bar(0, 16, 32, 32), atRight(0, 16, 32, 32), ...conversation] }],
  },
} satisfies Record<string, Drawing>;

/** The app's chatbots, provider lists and programme questions. */
export const own = {
  chat: { canvases: [chat] },
  'provider-search-card': provider,
  'i-statements': { canvases: [{ height: 70, shapes: [bar(0, 19, 32, 32), bar(48, 30, '70%')] }] },
  'chat-bot-questions': {
    box: { paddingTop: 50 },
    canvases: [{ height: 660, shapes: [...question, ...answers.slice(0, 3), bar(0, 590, '100%', 60)] }],
  },
  'chat-bot-loader': { box: { paddingTop: 50 }, canvases: [{ height: 660, shapes: conversation }] },
} satisfies Record<string, Drawing>;

import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';

export interface Slide {
  picture: PictureName;
  height: number;
  /** The part in brackets stands out. */
  headline: string;
  text?: string;
}

export const slides: Slide[] = [
  {
    picture: 'onBoarding-1',
    height: 348,
    headline: 'Orvanta is a community of people helping each other thrive.',
  },
  {
    picture: 'onBoarding-2',
    height: 269,
    headline: 'There are [no barriers]\nto care in Orvanta.',
    text: 'We are here to help you reach your goals without judgement. If you can’t afford it, the community helps you.',
  },
  {
    picture: 'onBoarding-3',
    height: 249,
    headline: 'We have some of \n[the best] providers.',
    text: 'Most of our providers also work at high-end facilities. They practice in Orvanta for the community.',
  },
  {
    picture: 'onBoarding-4',
    height: 248,
    headline: 'Your program \nis [unique to you].',
    text: "Orvanta is not a one-size-fits-all approach. That's because research shows that different treatments are better for different people.",
  },
  {
    picture: 'onBoarding-5',
    height: 294,
    headline: 'Every Member gives \nat least [$1 to help] \nsomeone else.',
    text: 'Most people contribute more. We ask you contribute what you can.',
  },
  {
    picture: 'onBoarding-6',
    height: 150,
    headline: 'We have fully \n[transparent pricing.]',
    text: "There are no hidden fees or surprise bills. We show you exactly what our services cost to deliver and recommend a price for you to pay before you ever meet with a provider.\n \nIf you can't afford it, pay what you can. If you value our services, pay it forward so more people can access them.",
  },
];

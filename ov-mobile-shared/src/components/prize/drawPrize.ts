export interface Prize {
  luckyNumber: number;
  unit: 'pts' | '$';
}

/** Any number from 0 to 99: dollars up to 2, points above. */
export function drawPrize(random: () => number = Math.random): Prize {
  const luckyNumber = Math.ceil(Math.round(random() * 99 * 100) / 100);
  return { luckyNumber, unit: luckyNumber > 2 ? 'pts' : '$' };
}

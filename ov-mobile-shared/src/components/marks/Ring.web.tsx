import type { RingProps } from './Ring';

/** Browsers draw this without a library. */
export function Ring({ size, width, part, color, trackColor }: RingProps) {
  const circle = { cx: size / 2, cy: size / 2, r: (size - width) / 2, fill: 'none', strokeWidth: width };
  const round = 2 * Math.PI * circle.r;
  return (
    <svg aria-hidden width={size} height={size} style={{ position: 'absolute', rotate: '-90deg' }}>
      <circle {...circle} stroke={trackColor} />
      {part > 0 && (
        <circle {...circle} stroke={color} strokeLinecap="round" strokeDasharray={`${round * part} ${round}`} />
      )}
    </svg>
  );
}

import type { QrDrawingProps } from './QrDrawing';

/** Browsers draw this without a library. */
export function QrDrawing({ path, side, size, color, ground }: QrDrawingProps) {
  return (
    <svg
      aria-hidden
      width={size}
      height={size}
      viewBox={`0 0 ${side} ${side}`}
      shapeRendering="crispEdges"
      style={{ backgroundColor: ground }}
    >
      <path d={path} fill={color} />
    </svg>
  );
}

import Svg, { Path } from 'react-native-svg';

export type QrDrawingProps = { path: string; side: number; size: number; color: string; ground: string };

export function QrDrawing({ path, side, size, color, ground }: QrDrawingProps) {
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`} style={{ backgroundColor: ground }}>
      <Path d={path} fill={color} />
    </Svg>
  );
}

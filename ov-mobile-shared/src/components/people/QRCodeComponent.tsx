import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { toQR } from 'toqr';
import { colors } from '../../styles/colors';
import { QrDrawing } from './QrDrawing';

const SIZE = 290;

/** The QR code of a link; an empty place while there is none. */
export const QRCodeComponent = memo(function QRCode({ value }: { value?: string }) {
  // A card's margins on a narrow phone leave less.
  const size = Math.min(SIZE, useWindowDimensions().width - 96);
  return (
    <View accessible={!!value} role="img" aria-label="QR code" style={{ width: size, height: size, marginTop: 16 }}>
      {!!value && <QrDrawing {...drawingOf(value)} size={size} color={colors.mainBlue} ground={colors.whiteColor} />}
    </View>
  );
});

/** The dark modules as one path, a stroke for each run in a row. */
function drawingOf(value: string) {
  const modules = toQR(value);
  const side = Math.sqrt(modules.length);
  let path = '';
  for (let row = 0; row < side; row++)
    for (let from = 0; from < side; from++) {
      let to = from;
      while (to < side && modules[row * side + to]) to++;
      if (to > from) path += `M${from} ${row}h${to - from}v1h${from - to}z`;
      from = to;
    }
  return { path, side };
}

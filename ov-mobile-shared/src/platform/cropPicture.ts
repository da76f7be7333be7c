/*
 * Shows a picture in a modal dialog, lets the member move and size a frame over it, and cuts that
 * part out on a canvas. The frame is kept in the pixels of the shrunken stage; `cut` divides by
 * `scale` to get back to the picture's own pixels. Pointer handlers replace `frame` and redraw it,
 * while the function waits for one of the buttons or the dialog's cancel event. Leaving the dialog
 * gives `undefined`.
 */
import { colors } from '../styles/colors';
import { element } from './element';

interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

const LARGEST = 1600;
const SMALLEST_FRAME = 48;

/** A dialog in which the member lays a frame over a picture. Gives what is inside, or nothing when they leave. */
export async function cropPicture(file: File, round = false): Promise<Blob | undefined> {
  const picture = new Image();
  picture.src = URL.createObjectURL(file);
  await picture.decode();

  // The least of the three fits the picture into the window and never enlarges it. In a window of
  // 432 by 860, a picture of 3200 by 2400 gets min(400 / 3200, 700 / 2400, 1) = 0.125 and a stage
  // of 400 by 300.
  const scale = Math.min((innerWidth - 32) / picture.width, (innerHeight - 160) / picture.height, 1);
  const size = { width: picture.width * scale, height: picture.height * scale };
  const handle = element('div', styles.handle);
  // Only the outline is round: `cut` still gives a square.
  const outline = element('div', { ...styles.frame, borderRadius: round ? '50%' : '0' });
  const frameElement = element('div', styles.grip, [outline, handle]);
  const stage = element('div', { ...styles.stage, width: `${size.width}px`, height: `${size.height}px` }, [
    Object.assign(picture, { alt: '', draggable: false }),
    frameElement,
  ]);
  Object.assign(picture.style, { width: '100%', height: '100%' });

  // Height over width. On a stage of 400 by 300 the upright frame starts with a width of min(400,
  // 300 / (4 / 3)) = 225 and a height of 300, centred at left 87.5.
  const shape = round ? 1 : 4 / 3;
  const width = Math.min(size.width, size.height / shape);
  const height = width * shape;
  let frame: Frame = { left: (size.width - width) / 2, top: (size.height - height) / 2, width, height };
  const draw = () => {
    for (const side of ['left', 'top', 'width', 'height'] as const) frameElement.style[side] = `${frame[side]}px`;
  };
  draw();

  /** The frame follows the pointer: its corner where that is held, else all of it. */
  frameElement.onpointerdown = ({ target, clientX, clientY, pointerId }) => {
    // Moves keep coming to the frame even when the pointer slips off it.
    frameElement.setPointerCapture(pointerId);
    // Each move is measured from where the press began, so nothing adds up. `frame` is replaced
    // and not changed, which keeps `from` as it was.
    const from = frame;
    const isCorner = target === handle;
    frameElement.onpointermove = (move) => {
      const right = move.clientX - clientX;
      const down = move.clientY - clientY;
      const newWidth = clamp(from.width + right, SMALLEST_FRAME, size.width - from.left);
      const newHeight = clamp(from.height + down, SMALLEST_FRAME, size.height - from.top);
      // The lesser side keeps a round frame square and within both edges. Other frames may take
      // any proportions from here on.
      const side = Math.min(newWidth, newHeight);
      frame = isCorner
        ? { ...from, width: round ? side : newWidth, height: round ? side : newHeight }
        : {
            ...from,
            left: clamp(from.left + right, 0, size.width - from.width),
            top: clamp(from.top + down, 0, size.height - from.height),
          };
      draw();
    };
  };
  frameElement.onpointerup = () => {
    // Without this the frame would go on following a mouse that only hovers.
    frameElement.onpointermove = null;
  };

  const cancel = element('button', styles.button, ['Cancel']);
  const use = element('button', { ...styles.button, fontFamily: 'Manrope-Bold' }, ['Use photo']);
  const dialog = element('dialog', styles.dialog, [stage, element('div', styles.buttons, [cancel, use])]);
  document.body.append(dialog);
  dialog.showModal();
  // The Escape key raises the dialog's cancel event, so it counts as leaving.
  const isUsed = await new Promise<boolean>((resolve) => {
    cancel.onclick = () => resolve(false);
    dialog.oncancel = () => resolve(false);
    use.onclick = () => resolve(true);
  });
  dialog.remove();
  // The picture is decoded by now, so `cut` can still draw it without the URL.
  URL.revokeObjectURL(picture.src);
  return isUsed ? cut(picture, frame, scale, file.type) : undefined;
}

/**
 * `least` wins where `most` is smaller.
 */
const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

function cut(picture: HTMLImageElement, { left, top, width, height }: Frame, scale: number, type: string) {
  // Limits the longer side to 1600 of the picture's pixels, without enlarging. A frame of 225 by
  // 300 at scale 0.125 covers 1800 by 2400; shrink is 200 / 300, so the canvas gets 1200 by 1600.
  const shrink = Math.min(1, (LARGEST * scale) / Math.max(width, height));
  const canvas = element('canvas', {});
  canvas.width = Math.round((width / scale) * shrink);
  canvas.height = Math.round((height / scale) * shrink);
  const source = [left / scale, top / scale, width / scale, height / scale] as const;
  canvas.getContext('2d')?.drawImage(picture, ...source, 0, 0, canvas.width, canvas.height);
  // PNG stays PNG and all else becomes JPEG. A failed encoding gives `undefined`, just as leaving
  // the dialog does.
  return new Promise<Blob | undefined>((resolve) =>
    canvas.toBlob((blob) => resolve(blob ?? undefined), type === 'image/png' ? type : 'image/jpeg', 0.9),
  );
}

/**
 * The huge shadow of the frame darkens what lies outside it, and the stage clips that shadow.
 * Without `touchAction` a finger would scroll or zoom the page.
 */
const styles = {
  dialog: { border: '0', padding: '16px', maxWidth: '100vw', maxHeight: '100vh', background: colors.highContrast },
  stage: { position: 'relative', overflow: 'hidden', touchAction: 'none', margin: '0 auto' },
  grip: { position: 'absolute', cursor: 'move' },
  frame: {
    width: '100%',
    height: '100%',
    boxSizing: 'border-box',
    border: `2px solid ${colors.white}`,
    boxShadow: '0 0 0 4000px rgba(0, 0, 0, 0.5)',
  },
  handle: {
    position: 'absolute',
    right: '6px',
    bottom: '6px',
    width: '28px',
    height: '28px',
    borderRadius: '14px',
    background: colors.white,
    cursor: 'nwse-resize',
  },
  buttons: { display: 'flex', justifyContent: 'space-between', paddingTop: '16px' },
  button: {
    border: '0',
    padding: '12px 16px',
    background: 'none',
    color: colors.white,
    font: '16px Manrope-Medium',
    cursor: 'pointer',
  },
} satisfies Record<string, Partial<CSSStyleDeclaration>>;

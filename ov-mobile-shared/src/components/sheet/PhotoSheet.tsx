import { useEffect, useRef } from 'react';
import type { FileRef } from '../../api/records';
import { chooseFile } from '../../services/chooseFile';
import type { Color } from '../../styles/colors';
import { Icon } from '../icon/Icon';
import { OptionsSheet } from './OptionsSheet';

type PhotoSheetProps = {
  isOpen: boolean;
  onClosed: () => void;
  title: string;
  /** The picture will show in a circle. */
  round?: boolean;
  /** The gallery offers films too. */
  videos?: boolean;
  /** For a file that has no name of its own. */
  name?: string;
  onChosen: (photo: FileRef) => void;
};

/** Where shall the picture come from? What is in the way of it, the member is told here. */
export function PhotoSheet({ isOpen, onClosed, title, round, videos, name, onChosen }: PhotoSheetProps) {
  // Another member may have signed in while the gallery was open: the picture is nothing for that one.
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);
  const option = (text: string, from: 'camera' | 'gallery', icon: 'camera' | 'image', color: Color, ground: Color) => ({
    title: text,
    iconBackground: ground,
    renderIcon: () => <Icon name={icon} size={24} color={color} />,
    onPress: async () => {
      const photo = await chooseFile({ from, round, videos, name });
      if (photo && isThere.current) onChosen(photo);
    },
  });
  return (
    <OptionsSheet
      isOpen={isOpen}
      onClosed={onClosed}
      title={title}
      options={[
        option('Take a photo', 'camera', 'camera', 'primaryIcon', 'primaryColorBG'),
        option('Select from gallery', 'gallery', 'image', 'secondaryIcon', 'secondaryColorBG'),
      ]}
    />
  );
}

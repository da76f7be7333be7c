import type { ComponentRef, ReactNode, Ref } from 'react';
import { ScrollView } from 'react-native';
import { column } from '../page/column';

type SideScrollProps = {
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  /** How far it reaches beyond its place on both sides: the margin of the page, or of the card that it stands in. */
  edge?: number;
  gap?: number;
  onContentSizeChange?: () => void;
  /** Room for the shadows of cards. */
  hasShadows?: boolean;
  children: ReactNode;
};

/** A row that runs off the edge of the screen. What comes first stands at the margin. */
export function SideScroll({
  ref,
  edge = column.paddingHorizontal,
  gap = 8,
  hasShadows = false,
  onContentSizeChange,
  children,
}: SideScrollProps) {
  const [above, below] = hasShadows ? [4, 24] : [0, 0];
  return (
    <ScrollView
      ref={ref}
      horizontal
      onContentSizeChange={onContentSizeChange}
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, flexShrink: 0, marginHorizontal: -edge, marginTop: -above, marginBottom: -below }}
      contentContainerStyle={{ gap, paddingHorizontal: edge, paddingTop: above, paddingBottom: below }}
    >
      {children}
    </ScrollView>
  );
}

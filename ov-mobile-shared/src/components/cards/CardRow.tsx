import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { SectionHeading } from '../headers/SectionHeading';
import { SideScroll } from './SideScroll';

type CardRowProps = {
  title: string;
  onSeeAll?: () => void;
  /** Of each card. */
  width?: number;
  children: ReactNode;
};

/** Cards to browse, under their heading. All are as high as the highest. */
export function CardRow({ title, onSeeAll, width = 241, children }: CardRowProps) {
  return (
    <View>
      <SectionHeading title={title} onSeeAll={onSeeAll} />
      <SideScroll hasShadows>
        {Children.map(children, (card) => (
          <View style={{ width, flexDirection: 'row' }}>{card}</View>
        ))}
      </SideScroll>
    </View>
  );
}

import type { ReactNode } from 'react';
import type { ActionRowProps } from '../rows/IconTile';
import { TransactionSingleActionItem } from '../rows/TransactionSingleActionItem';
import { BottomSheet } from './BottomSheet';
import { useChoice } from './useChoice';

type Option = ActionRowProps & {
  /** It acts at once, and the sheet stays. */
  stays?: boolean;
};

type OptionsSheetProps = {
  isOpen: boolean;
  onClosed: () => void;
  title?: string;
  /** Without a title: whose they are, for those who can't see it. */
  label?: string;
  /** What can be done here. An entry that is false or undefined is left out. */
  options: readonly (Option | false | undefined)[];
  /** Above the actions: whom they are about. */
  children?: ReactNode;
};

/** A sheet of actions. The chosen one runs when the sheet has gone, so that whatever it opens has the screen. */
export function OptionsSheet({ isOpen, onClosed, title, label = 'Options', options, children }: OptionsSheetProps) {
  const { choose, onGone } = useChoice(isOpen, onClosed);
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} onGone={onGone} title={title} label={label}>
      {children}
      {options.map(
        (option) =>
          option && (
            <TransactionSingleActionItem
              key={option.title}
              {...option}
              onPress={() => (option.stays ? option.onPress?.() : choose(option.onPress))}
            />
          ),
      )}
    </BottomSheet>
  );
}

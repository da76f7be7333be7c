import { type ReactNode, useRef } from 'react';
import type { ActionRowProps } from '../rows/IconTile';
import { TransactionSingleActionItem } from '../rows/TransactionSingleActionItem';
import { BottomSheet } from './BottomSheet';

type OptionsSheetProps = {
  isOpen: boolean;
  onClosed: () => void;
  title?: string;
  /** What can be done here. An entry that is false or undefined is left out. */
  options: readonly (ActionRowProps | false | undefined)[];
  /** Above the actions: whom they are about. */
  children?: ReactNode;
};

/** A sheet of actions. The chosen one runs when the sheet has gone, so that whatever it opens has the screen. */
export function OptionsSheet({ isOpen, onClosed, title, options, children }: OptionsSheetProps) {
  const chosen = useRef<(() => void) | undefined>(undefined);
  const choose = (action?: () => void) => {
    if (!isOpen) return; // a second tap while it closes
    chosen.current = action;
    onClosed();
  };
  const run = () => {
    const action = chosen.current;
    chosen.current = undefined;
    action?.();
  };
  return (
    <BottomSheet isOpen={isOpen} onClosed={onClosed} onGone={run} title={title} label="Options">
      {children}
      {options.map(
        (option) =>
          option && (
            <TransactionSingleActionItem key={option.title} {...option} onPress={() => choose(option.onPress)} />
          ),
      )}
    </BottomSheet>
  );
}

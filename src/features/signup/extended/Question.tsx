import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { type Choice, ChoiceList } from 'ov-mobile-shared/src/components/rows/ChoiceList';
import { type ComponentProps, useState } from 'react';
import { SignupPage } from '../parts/SignupPage';

type PageProps = ComponentProps<typeof SignupPage>;

interface QuestionProps extends Pick<PageProps, 'onBack' | 'picture' | 'title' | 'text' | 'isLoading'> {
  choices: Choice[];
  /** Gets the titles that were chosen: one at least. */
  onContinue: (selected: string[]) => void;
  /** The choices could not be loaded: loads them anew. */
  onRetry?: () => void;
}

/** A question with a list of answers to choose from. */
export function Question({ choices, onContinue, onRetry, ...page }: QuestionProps) {
  const [selected, setSelected] = useState<string[]>([]);
  return (
    <SignupPage
      {...page}
      footer={
        <>
          <PrimaryButton text="Continue" disabled={selected.length === 0} onPress={() => onContinue(selected)} />
          {onRetry && <TextLink text="Retry" onPress={onRetry} />}
        </>
      }
    >
      <ChoiceList choices={choices} selected={selected} onChange={setSelected} />
    </SignupPage>
  );
}

import { View } from 'react-native';
import { SingleCheckListItem } from './SingleCheckListItem';

export interface Choice {
  title: string;
  /** Stands alone: it takes back all others, and any other takes it back. */
  exclusive?: boolean;
}

interface ChoiceListProps {
  choices: Choice[];
  /** Titles. */
  selected: string[];
  onChange: (selected: string[]) => void;
}

export function ChoiceList({ choices, selected, onChange }: ChoiceListProps) {
  return (
    <View>
      {choices.map((choice) => (
        <SingleCheckListItem
          key={choice.title}
          itemTitle={choice.title}
          itemSelected={selected.includes(choice.title)}
          listPress={() => onChange(toggle(choices, selected, choice))}
        />
      ))}
    </View>
  );
}

/** The selected titles after a tap on one of the choices, in the order of the list. */
export function toggle(choices: Choice[], selected: string[], tapped: Choice): string[] {
  const isSelected = ({ title, exclusive }: Choice) => {
    if (title === tapped.title) return !selected.includes(title);
    return selected.includes(title) && !exclusive && !tapped.exclusive;
  };
  return choices.filter(isSelected).map(({ title }) => title);
}

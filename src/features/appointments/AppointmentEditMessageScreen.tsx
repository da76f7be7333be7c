import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { CommonTextArea } from 'ov-mobile-shared/src/components/fields/CommonTextArea';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useState } from 'react';
import { GradientPrimaryButton } from '../../components/GradientPrimaryButton';
import { leave } from '../../flows/places';
import type { ScreenProps } from '../../services/routing';

export interface EditMessageParams {
  text?: string;
  /** Receives what was written. */
  setText?: (text: string) => void;
}

/** A message to go with a request, on a page of its own. */
export function AppointmentEditMessageScreen({ route, navigation }: ScreenProps<EditMessageParams | undefined>) {
  const { text = '', setText } = route.params ?? {};
  const [message, setMessage] = useState(text);
  const add = () => {
    if (!setText) return;
    setText(message);
    leave(navigation);
  };
  return (
    <Page
      title="Add Message"
      right={<IconButton name="x" label="Close" onPress={() => leave(navigation)} />}
      footer={<GradientPrimaryButton text="Add Message" onPress={add} />}
    >
      <CommonTextArea
        multiline
        numberOfLines={5}
        value={message}
        onChangeText={setMessage}
        placeholderText="Add message"
      />
    </Page>
  );
}

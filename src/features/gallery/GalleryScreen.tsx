import { ToggleSwitch } from 'ov-mobile-shared/src/components/fields/ToggleSwitch';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { TextScale } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { ButtonsPage } from './buttons';
import { FieldsPage } from './fields';

const pages = { Buttons: ButtonsPage, Fields: FieldsPage };

type PageName = keyof typeof pages;

/** Every control in all its states, for those who build the app. */
export function GalleryScreen({ start }: { start?: string }) {
  const [shown, setShown] = useState(start && start in pages ? (start as PageName) : undefined);
  const [larger, setLarger] = useState(false);
  const Shown = shown && pages[shown];
  return (
    <TextScale value={larger ? 1.3 : 1}>
      <Page
        title={shown ?? 'Gallery'}
        onBack={shown && (() => setShown(undefined))}
        right={<ToggleSwitch label="Larger text" switchOn={larger} onPress={() => setLarger(!larger)} />}
      >
        {Shown ? (
          <Shown />
        ) : (
          Object.keys(pages).map((name) => (
            <TransactionSingleActionItem key={name} title={name} onPress={() => setShown(name as PageName)} />
          ))
        )}
      </Page>
    </TextScale>
  );
}

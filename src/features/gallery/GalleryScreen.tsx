import { Toasts } from 'ov-mobile-shared/src/components/common/Toasts';
import { ToggleSwitch } from 'ov-mobile-shared/src/components/fields/ToggleSwitch';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { TextScale } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { AccountPage } from './account';
import { ButtonsPage } from './buttons';
import { FieldsPage } from './fields';
import { HeadersPage } from './headers';
import { LoadingPage } from './loading';
import { MarksPage } from './marks';
import { MoneyPage } from './money';
import { OffersPage } from './offers';
import { PicturesPage } from './pictures';
import { RowsPage } from './rows';
import { SheetsPage } from './sheets';
import { TextPage } from './text';

const pages = {
  'Text and colours': TextPage,
  Buttons: ButtonsPage,
  Fields: FieldsPage,
  Rows: RowsPage,
  'Cards and amounts': MoneyPage,
  Headers: HeadersPage,
  Loading: LoadingPage,
  Marks: MarksPage,
  Sheets: SheetsPage,
  'Link offers': OffersPage,
  Pictures: PicturesPage,
  'Account forms': AccountPage,
};

const names = Object.keys(pages) as (keyof typeof pages)[];

/** Every control in all its states, for those who build the app. */
export function GalleryScreen() {
  const [shown, setShown] = useState<keyof typeof pages>();
  const [larger, setLarger] = useState(false);
  const Shown = shown && pages[shown];
  return (
    <TextScale value={larger ? 1.3 : 1}>
      <Page
        key={shown}
        title={shown ?? 'Gallery'}
        onBack={shown && (() => setShown(undefined))}
        right={<ToggleSwitch label="Larger text" switchOn={larger} onPress={() => setLarger(!larger)} />}
        style={{ gap: 12, paddingTop: 8 }}
      >
        {Shown ? (
          <Shown />
        ) : (
          names.map((name) => <TransactionSingleActionItem key={name} title={name} onPress={() => setShown(name)} />)
        )}
      </Page>
      <Toasts />
    </TextScale>
  );
}

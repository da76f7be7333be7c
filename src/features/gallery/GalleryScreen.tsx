import { Toasts } from 'ov-mobile-shared/src/components/common/Toasts';
import { ToggleSwitch } from 'ov-mobile-shared/src/components/fields/ToggleSwitch';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { TextScale } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { AccountPage } from './account';
import { AnswersPage } from './answers';
import { AppointmentsPage } from './appointments';
import { ButtonsPage } from './buttons';
import { CardsPage } from './cards';
import { ChatPage } from './chat';
import { ChoicesPage } from './choices';
import { ConnectionsPage } from './connections';
import { FieldsPage } from './fields';
import { FramesPage } from './frames';
import { HeadersPage } from './headers';
import { LibraryPage } from './library';
import { ListsPage } from './lists';
import { LoadingPage } from './loading';
import { MarksPage } from './marks';
import { MoneyPage } from './money';
import { NotesPage } from './notes';
import { OffersPage } from './offers';
import { PeoplePage } from './people';
import { PicturesPage } from './pictures';
import { PlayingPage } from './playing';
import { ReportPage } from './report';
import { RowsPage } from './rows';
import { SheetsPage } from './sheets';
import { TextPage } from './text';
import { TimesPage } from './times';

const pages = {
  'Text and colours': TextPage,
  Buttons: ButtonsPage,
  Fields: FieldsPage,
  'Scales and wheels': AnswersPage,
  'Entries and cards': CardsPage,
  Choices: ChoicesPage,
  'Notes and details': NotesPage,
  'Days and times': TimesPage,
  Rows: RowsPage,
  'Cards and amounts': MoneyPage,
  Headers: HeadersPage,
  Pages: FramesPage,
  Loading: LoadingPage,
  Marks: MarksPage,
  'Players and countdowns': PlayingPage,
  Messages: ChatPage,
  Sheets: SheetsPage,
  'Link offers': OffersPage,
  Pictures: PicturesPage,
  'Account forms': AccountPage,
  Appointments: AppointmentsPage,
  'Progress report': ReportPage,
  'Learning library': LibraryPage,
  People: PeoplePage,
};

/** These fill the screen themselves. */
const lists = { Lists: ListsPage, Connections: ConnectionsPage };

const names = Object.keys({ ...pages, ...lists }) as (keyof typeof pages | keyof typeof lists)[];

/** Every control in all its states, for those who build the app. */
export function GalleryScreen() {
  const [shown, setShown] = useState<(typeof names)[number]>();
  const [larger, setLarger] = useState(false);
  const header = {
    title: shown ?? 'Gallery',
    onBack: shown && (() => setShown(undefined)),
    right: <ToggleSwitch label="Larger text" switchOn={larger} onPress={() => setLarger(!larger)} />,
  };
  const List = shown && shown in lists && lists[shown as keyof typeof lists];
  const Shown = shown && !List && pages[shown as keyof typeof pages];
  return (
    <TextScale value={larger ? 1.3 : 1}>
      {List ? (
        <List {...header} />
      ) : (
        <Page key={shown} {...header} style={{ gap: 12 }}>
          {Shown ? (
            <Shown />
          ) : (
            names.map((name) => <TransactionSingleActionItem key={name} title={name} onPress={() => setShown(name)} />)
          )}
        </Page>
      )}
      <Toasts />
    </TextScale>
  );
}

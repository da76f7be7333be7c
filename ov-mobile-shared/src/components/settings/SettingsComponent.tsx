/*
 * Lists the settings in titled sections, with the member's own profile put in front of those the
 * app passes in, and a link to log out at the end. A press on a row either navigates or runs the
 * row's own action. Where `SHOW_APP_META` is set, a further entry tells testers which environment
 * and branch they have.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import sharedPackage from '../../../package.json';
import { APP_ENVIRONMENT, SHOW_APP_META } from '../../constants/services';
import { TextLink } from '../buttons/TextLink';
import { GroupTitle } from '../headers/GroupTitle';
import { PageTitle } from '../headers/PageTitle';
import { Bubble } from '../marks/Bubble';
import { Page } from '../page/Page';
import { Entries, Entry } from '../rows/Entry';
import { type SettingItem, SingleSettingItem } from './SingleSettingItem';

/**
 * Titles serve as React keys, so each must be unique among the sections, where "My Profile" is
 * already taken, and each item's title within its section.
 */
export interface SettingsSection<Screen extends string = string> {
  title: string;
  data: SettingItem<Screen>[];
}

/**
 * `Screen` is the app's own set of screen names; it ties the items, `profileScreen` and
 * `navigateTo` together, so that an item can't name a screen the app does not navigate to.
 */
interface SettingsComponentProps<Screen extends string> {
  sections: SettingsSection<Screen>[];
  /** Missing while the member is not known. */
  name?: string | null;
  profileScreen: Screen;
  navigateTo: (screen: Screen) => void;
  backClicked: () => void;
  logout: () => void;
}

export function SettingsComponent<Screen extends string>({
  sections,
  name,
  profileScreen,
  navigateTo,
  backClicked,
  logout,
}: SettingsComponentProps<Screen>) {
  // Built like any other item, so it needs no row of its own. Until the name is known its title is
  // empty.
  const own: SettingItem<Screen> = {
    profileItem: true,
    title: name ?? '',
    des: 'Edit profile details',
    screen: profileScreen,
  };
  return (
    <Page onBack={backClicked}>
      <PageTitle tight title="Settings" />
      <View style={styles.sections}>
        {[{ title: 'My Profile', data: [own] }, ...sections].map(({ title, data }) => (
          <Fragment key={title}>
            <GroupTitle text={title} />
            <Entries>
              {data.map((item) => (
                <SingleSettingItem
                  key={item.title}
                  settingItem={item}
                  onPress={() => (item.screen ? navigateTo(item.screen) : item.onPress?.())}
                />
              ))}
            </Entries>
          </Fragment>
        ))}
        {SHOW_APP_META && (
          <View style={styles.build}>
            <BuildInformation />
          </View>
        )}
      </View>
      <TextLink text="Log Out" onPress={logout} />
    </Page>
  );
}

/** For testers: what they are looking at. */
function BuildInformation() {
  // Takes what follows the first "#": "package#main" gives "main". Without a "#" `exec` returns
  // null, the empty list leaves `branch` undefined, and the entry shows `source` as it is.
  // `source` is declared further down, which works because it is read on rendering, after the
  // module has run.
  const [, branch] = /#(.*)/.exec(source) ?? [];
  return (
    <Entries>
      <Entry
        start={<Bubble type="Entypo" name="bug" tone="plain" />}
        title="Debug Info"
        small={`Shared Environment: ${APP_ENVIRONMENT}\nConnected Shared Branch: ${branch ?? source}`}
      />
    </Entries>
  );
}

/** Where the shared package came from, as its manifest records it: with the branch behind a "#". */
const source = (sharedPackage as { _from?: string })._from ?? '';

const styles = StyleSheet.create({ sections: { marginBottom: 24 }, build: { marginTop: 24 } });

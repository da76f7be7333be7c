/*
 * Lists the care team from the route and opens a sheet of options for the person pressed. The list
 * itself stays as the route brought it, while the store tells whether loading goes on and whether
 * an active provider is left. When the last one goes, as after a disconnect in the sheet, the
 * screen goes back by itself once it is in focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CareTeamMember } from '../../flows/careTeam';
import type { ChatPartner } from '../../flows/liveChat';
import type { ScreenProps } from '../../services/routing';
import { connectConnections } from '../../store/connections/connector';
import { CareTeamOptions } from './CareTeamOptions';

export interface CareTeamParams {
  careTeam: CareTeamMember[];
  connection?: ChatPartner;
}

const useProviders = connectConnections(({ connections }) => ({
  isLoading: connections.isLoading,
  hasProvider: connections.activeConnections.some(({ type }) => type === 'PRACTITIONER' || type === 'MATCH_MAKER'),
}));

/** Who looks after the member. */
export function MyCareTeamScreen({ route, navigation }: ScreenProps<CareTeamParams>) {
  const { careTeam } = route.params;
  const { isLoading, hasProvider } = useProviders();
  // Kept apart from isOpen so that the sheet still has its person while it closes.
  const [chosen, setChosen] = useState<CareTeamMember>();
  const [isOpen, setIsOpen] = useState(false);

  // Without a provider or a matchmaker there is no team any more.
  const isFocused = useIsFocused();
  // Remembers that there was a provider. A screen that opens before any provider is in the store
  // starts with false and doesn't leave.
  const hadProvider = useRef(hasProvider);
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (hasProvider) hadProvider.current = true;
    else if (hadProvider.current && isFocused) {
      // Cleared first, so a later change of focus doesn't go back a second time. A provider who
      // appears later sets it again.
      hadProvider.current = false;
      leave();
    }
  }, [hasProvider, isFocused]);

  return (
    <>
      <Page isLoading={isLoading} onBack={navigation.goBack}>
        <PageTitle title="My care team" />
        <View style={styles.list}>
          {careTeam.map((person) => (
            <Card
              key={person.id}
              onPress={() => {
                setChosen(person);
                setIsOpen(true);
              }}
            >
              <Entry
                start={<Avatar user={{ ...person, name: nameOf(person) }} size={48} />}
                title={nameOf(person)}
                text={person.designation}
              />
            </Card>
          ))}
        </View>
      </Page>
      {chosen && (
        <CareTeamOptions
          person={chosen}
          name={nameOf(chosen)}
          isOpen={isOpen}
          onClosed={() => setIsOpen(false)}
          navigation={navigation}
        />
      )}
    </>
  );
}

/**
 * The nickname stands in for a null or missing name; an empty name is kept.
 */
const nameOf = ({ name, userNickName }: CareTeamMember) => name ?? userNickName;

const styles = StyleSheet.create({ list: { gap: 12 } });

import { CreateGroupComponent } from 'ov-mobile-shared/src/components/groups/CreateGroupComponent';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';

export const CreateGroupScreen = ({ navigation }: ScreenProps) => (
  <CreateGroupComponent
    goBack={navigation.goBack}
    navigateToAddMembers={(group) => navigation.navigate(Screens.ADD_MEMBERS_SCREEN, { group })}
  />
);

import { SettingsComponent, type SettingsSection } from 'ov-mobile-shared/src/components/settings/SettingsComponent';
import { share } from '../../flows/sharing';
import { shareLinks } from '../../links/shareLinks';
import { NavigationService } from '../../services/NavigationService';
import type { ScreenProps } from '../../services/routing';
import { type RouteName, Screens } from '../../services/Screens';
import { connectAuth } from '../../store/auth/connector';

const useName = connectAuth(({ profile }) => ({ name: profile.patient?.fullName }));

const shareApp = () => share(shareLinks.shareAppLink('facebook'));

const sections = [
  {
    title: 'Main Settings',
    data: [
      {
        title: 'Notifications',
        des: 'Manage notifications',
        iconName: 'bell',
        iconColor: 'secondaryIcon',
        iconBGColor: 'secondaryColorBG',
        screen: Screens.NOTIFICATION_SCREEN,
      },
      {
        title: 'Session Analysis',
        des: 'Manage your preferences',
        iconName: 'activity',
        iconColor: 'analysisIcon',
        iconBGColor: 'informationBG',
        screen: Screens.SESSION_ANALYSIS_SCREEN,
      },
    ],
  },
  {
    title: 'Other Settings',
    data: [
      {
        title: 'About',
        des: 'Learn about the Orvanta app',
        iconName: 'info',
        iconColor: 'successIcon',
        iconBGColor: 'successBG',
        screen: Screens.ABOUT_SCREEN,
      },
      {
        title: 'Share',
        des: 'Share the Orvanta app',
        iconName: 'share',
        iconColor: 'primaryIcon',
        iconBGColor: 'primaryColorBG',
        onPress: shareApp,
      },
      {
        title: 'Privacy Policy',
        des: 'Read our privacy policy',
        iconName: 'shield',
        iconColor: 'secondaryIcon',
        iconBGColor: 'secondaryColorBG',
        screen: Screens.PRIVACY_POLICY_SCREEN,
      },
      {
        title: 'Terms of Service',
        des: 'Read our terms of service',
        iconName: 'clipboard',
        iconColor: 'warningIcon',
        iconBGColor: 'warningBG',
        screen: Screens.TERMS_OF_SERVICE_SCREEN,
      },
      {
        title: 'Delete Account',
        des: 'Delete Your account',
        iconName: 'user-x',
        iconColor: 'black',
        iconBGColor: 'warningBG',
        screen: Screens.DELETE_USER_ACCOUNT_SCREEN,
      },
    ],
  },
] satisfies SettingsSection<RouteName>[];

export function SettingsScreen({ navigation }: ScreenProps) {
  const { name } = useName();
  return (
    <SettingsComponent
      sections={sections}
      name={name}
      profileScreen={Screens.UPDATE_PROFILE_SCREEN}
      navigateTo={(screen) => navigation.navigate(screen)}
      backClicked={() => navigation.goBack()}
      logout={() => NavigationService.navigateTo('SigningOut')}
    />
  );
}

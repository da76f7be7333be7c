import { segmentsOf } from 'ov-mobile-shared/src/appointments/appointments';
import { ProgressReportComponent } from 'ov-mobile-shared/src/components/report/ProgressReportComponent';
import { isEntryId } from 'ov-mobile-shared/src/library/content';
import { balanceOf } from '../../flows/purse';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { connectProfile } from '../../store/profile/connector';
import { useActivityCount, useCareTeam, useContribution } from './useHubData';

const useReport = connectProfile(({ appointments, connections, payment, profile }) => ({
  patient: profile.patient,
  isLoading: profile.isLoading,
  completedArticles: profile.markAsCompleted,
  walletBalance: balanceOf(payment),
  appointments: appointments.appointments,
  activeConnections: connections.activeConnections,
}));

export function ProgressReportScreen({ navigation }: ScreenProps) {
  const { patient, isLoading, completedArticles, walletBalance, appointments, activeConnections, fetchProfile } =
    useReport();
  const { loadAgain, ...activities } = useActivityCount();
  const contribution = useContribution();
  const careTeam = useCareTeam();
  const { current, past } = segmentsOf(appointments, Date.now());

  return (
    <ProgressReportComponent
      {...activities}
      {...contribution}
      isLoading={isLoading && !patient}
      profileData={patient}
      pointsEarned={patient?.pointsEarned}
      walletBalance={walletBalance}
      careTeamMembers={careTeam?.length}
      totalBookedAppointments={current.length}
      totalPastAppointments={past.length}
      groupsJoined={activeConnections.filter(({ type }) => type === 'CHAT_GROUP').length}
      completedChatBots={
        activeConnections.filter(({ type, progress }) => type === 'CHAT_BOT' && progress?.completed).length
      }
      totalEducationRead={completedArticles.filter(({ slug }) => isEntryId(slug)).length}
      retry={() => {
        fetchProfile();
        void loadAgain();
      }}
      navigateToSettings={() => navigation.navigate(Screens.SETTINGS_SCREEN)}
      navigateToSupportScreen={() => navigation.navigate(Screens.SUPPORT_SCREEN)}
      navigateToContribution={() =>
        contribution.subscriptionAmount === null
          ? navigation.navigate(Screens.SUBSCRIPTION_REQUIRED_SCREEN, { manualSubscription: true })
          : navigation.navigate(Screens.MY_CONTRIBUTION_SCREEN)
      }
      navigateToWallet={() => navigation.navigate(Screens.MY_WALLET_SCREEN)}
      navigateToCareTeam={() => careTeam && navigation.navigate(Screens.MY_CARE_TEAM_SCREEN, { careTeam })}
      navigateToAppointments={() => navigation.navigate(Screens.APPOINTMENTS_SCREEN)}
      navigateToGroups={() => navigation.navigate(Screens.GROUP_ACTIVITY_SCREEN)}
      navigateToChatbots={() => navigation.navigate(Screens.CHATBOT_ACTIVITY_SCREEN)}
      navigateToEducation={() => navigation.navigate(Screens.EDUCATION_READ_DETAILS_SCREEN)}
      seeAll={(params) => navigation.navigate(Screens.PROGRESS_REPORT_SEE_ALL_SCREEN, params)}
    />
  );
}

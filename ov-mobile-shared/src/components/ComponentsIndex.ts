/**
 * The shared components by name, for whoever looks for one or builds something that chooses among them. Screens import
 * a component from its own file: the bundler loads all that an index names. Whole views stand here as `React.lazy`.
 */
import { lazy } from 'react';

export * from './appointments/appointmentComponentsIndex';
export { AddCardButton } from './buttons/AddCardButton';
export { BackButton } from './buttons/BackButton';
export { PrimaryButton } from './buttons/PrimaryButton';
export { SearchFloatingButton } from './buttons/SearchFloatingButton';
export { SecondaryButton } from './buttons/SecondaryButton';
export { Card } from './cards/Card';
export { CardRow } from './cards/CardRow';
export { PictureCard } from './cards/PictureCard';
export { CommonChatBanner } from './chat/CommonChatBanner';
export { AddConnectionsOverlay } from './connections/AddConnectionsOverlay';
export { ConnectionCardV2Component } from './connections/ConnectionCardV2Component';
export { CommonTextArea } from './fields/CommonTextArea';
export { FloatingInputField } from './fields/FloatingInputField';
export { SearchField } from './fields/SearchField';
export { ToggleSwitch } from './fields/ToggleSwitch';
export * from './groups/groupComponentsIndex';
export { CommonSegmentHeader } from './headers/CommonSegmentHeader';
export { ProgressBars } from './headers/ProgressBars';
export { SectionHeading } from './headers/SectionHeading';
export { SliderSearch } from './headers/SliderSearch';
export { QuiblyLoader } from './loading/QuiblyLoader';
export { Bubble } from './marks/Bubble';
export { Chip } from './marks/Chip';
export { PressChip } from './marks/PressChip';
export { ProgressBar } from './marks/ProgressBar';
export { NetworkContext, NetworkProvider } from './network/NetworkProvider';
export { CommonMemberCard } from './people/CommonMemberCard';
export { ChatRoaster } from './roster/ChatRoaster';
export { OrvantaChatRoaster } from './roster/OrvantaChatRoaster';
export { AddFundsBox } from './rows/AddFundsBox';
export { CardViewItem } from './rows/CardViewItem';
export { ContributionBox } from './rows/ContributionBox';
export { Entries, Entry } from './rows/Entry';
export { RenderScrollableBoxListComponent } from './rows/RenderScrollableBoxListComponent';
export { SingleCheckListItem } from './rows/SingleCheckListItem';
export { TransactionSingleActionItem } from './rows/TransactionSingleActionItem';
export { SingleSettingItem } from './settings/SingleSettingItem';
export { BottomSheet as CustomModal } from './sheet/BottomSheet';
export { ContentLoader } from './skeletons/ContentLoader';

export const AboutInfoComponent = lazy(async () => ({
  default: (await import('./policies/infoPages')).AboutInfoComponent,
}));
export const AccountRecoveryComponent = lazy(async () => ({
  default: (await import('./account/AccountRecoveryComponent')).AccountRecoveryComponent,
}));
export const AnimatedLearningLibView = lazy(async () => ({
  default: (await import('./library/AnimatedTiles')).AnimatedLearningLibView,
}));
export const AnimatedProgressReportEntry = lazy(async () => ({
  default: (await import('./library/AnimatedTiles')).AnimatedProgressReportEntry,
}));
export const AssignAssessmentComponent = lazy(async () => ({
  default: (await import('./connections/AssignAssessmentComponent')).AssignAssessmentComponent,
}));
export const ChangePasswordComponent = lazy(async () => ({
  default: (await import('./settings/ChangePasswordComponent')).ChangePasswordComponent,
}));
export const ConfirmationNumberComponent = lazy(async () => ({
  default: (await import('./account/ConfirmationNumberComponent')).ConfirmationNumberComponent,
}));
export const Connections = lazy(async () => ({
  default: (await import('./connections/Connections')).Connections,
}));
export const ConnectionsV2Component = lazy(async () => ({
  default: (await import('./connections/ConnectionsV2Component')).ConnectionsV2Component,
}));
export const DCTReportViewComponent = lazy(async () => ({
  default: (await import('./report/DCTReportViewComponent')).DCTReportViewComponent,
}));
export const EducationalPieceComponent = lazy(async () => ({
  default: (await import('./library/EducationalPieceComponent')).EducationalPieceComponent,
}));
export const InlineSearch = lazy(async () => ({
  default: (await import('./library/older/InlineSearch')).InlineSearch,
}));
export const InvitationComponent = lazy(async () => ({
  default: (await import('./connections/InvitationComponent')).InvitationComponent,
}));
export const LearningLibraryPlayer = lazy(async () => ({
  default: (await import('./player/FilmPlayer')).FilmPlayer,
}));
export const LoginComponent = lazy(async () => ({
  default: (await import('./account/LoginComponent')).LoginComponent,
}));
export const MemberProfileComponent = lazy(async () => ({
  default: (await import('./people/MemberProfileComponent')).MemberProfileComponent,
}));
export const NewPasswordComponent = lazy(async () => ({
  default: (await import('./account/NewPasswordComponent')).NewPasswordComponent,
}));
export const NotificationSettingsComponent = lazy(async () => ({
  default: (await import('./settings/NotificationSettingsComponent')).NotificationSettingsComponent,
}));
export const OutcomeDetailComponent = lazy(async () => ({
  default: (await import('./report/OutcomeDetailComponent')).OutcomeDetailComponent,
}));
export const PendingConnectionsComponent = lazy(async () => ({
  default: (await import('./connections/PendingConnectionsComponent')).PendingConnectionsComponent,
}));
export const ProfileComponent = lazy(async () => ({
  default: (await import('./settings/ProfileComponent')).ProfileComponent,
}));
export const ProgressReportComponent = lazy(async () => ({
  default: (await import('./report/ProgressReportComponent')).ProgressReportComponent,
}));
export const ProgressReportSeeAllComponent = lazy(async () => ({
  default: (await import('./report/ProgressReportSeeAllComponent')).ProgressReportSeeAllComponent,
}));
export const ProviderProfileComponent = lazy(async () => ({
  default: (await import('./people/ProviderProfileComponent')).ProviderProfileComponent,
}));
export const ProviderSearchComponent = lazy(async () => ({
  default: (await import('./people/ProviderSearchComponent')).ProviderSearchComponent,
}));
export const QRCodeComponent = lazy(async () => ({
  default: (await import('./people/QRCodeComponent')).QRCodeComponent,
}));
export const ReviewSeeAllComponent = lazy(async () => ({
  default: (await import('./people/ReviewSeeAllComponent')).ReviewSeeAllComponent,
}));
export const SectionListComponent = lazy(async () => ({
  default: (await import('./library/older/lists')).SectionListComponent,
}));
export const SettingsComponent = lazy(async () => ({
  default: (await import('./settings/SettingsComponent')).SettingsComponent,
}));
export const ShareContentComponent = lazy(async () => ({
  default: (await import('./library/ShareContentComponent')).ShareContentComponent,
}));
export const SupportInfoComponent = lazy(async () => ({
  default: (await import('./policies/infoPages')).SupportInfoComponent,
}));
export const TelehealthCompletedComponent = lazy(async () => ({
  default: (await import('./session/TelehealthCompletedComponent')).TelehealthCompletedComponent,
}));
export const TelehealthComponentV2 = lazy(async () => ({
  default: (await import('./session/TelehealthComponentV2')).TelehealthComponentV2,
}));
export const TelehealthPermissionComponent = lazy(async () => ({
  default: (await import('./session/TelehealthPermissionComponent')).TelehealthPermissionComponent,
}));
export const TelehealthSessionComponent = lazy(async () => ({
  default: (await import('./session/older/TelehealthSessionComponent')).TelehealthSessionComponent,
}));
export const TelehealthWaitingComponent = lazy(async () => ({
  default: (await import('./session/older/TelehealthWaitingComponent')).TelehealthWaitingComponent,
}));
export const TopicDetailsListComponent = lazy(async () => ({
  default: (await import('./library/older/lists')).TopicDetailsListComponent,
}));
export const TopicListComponent = lazy(async () => ({
  default: (await import('./library/older/lists')).TopicListComponent,
}));
export const VerificationCodeComponent = lazy(async () => ({
  default: (await import('./account/VerificationCodeComponent')).VerificationCodeComponent,
}));

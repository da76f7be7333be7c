// One file for the browser to fetch: these screens lead to each other, and share most of what they draw.
export { CompletedSessionScreen } from './CompletedSessionScreen';
export { CommunityCongratsScreen } from './older/CommunityCongratsScreen';
export { PostSessionContributionScreen } from './older/PostSessionContributionScreen';
export { PublicFeedbackScreen } from './older/PublicFeedbackScreen';
export { RewardPointsScreen } from './older/RewardPointsScreen';
export { VideoCallScreen } from './older/VideoCallScreen';
export { WaitingRoomScreen } from './older/WaitingRoomScreen';
export { PrivateFeedbackScreen } from './PrivateFeedbackScreen';
export { QuiblyQuestionScreen } from './QuiblyQuestionScreen';
export { SendFeedbackScreen } from './SendFeedbackScreen';
export { SessionRewardScreen } from './SessionRewardScreen';
export { TelehealthSessionV2Screen } from './TelehealthSessionV2Screen';
export { TelehealthWelcomeScreen } from './TelehealthWelcomeScreen';

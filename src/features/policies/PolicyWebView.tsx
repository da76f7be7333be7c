import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { WebPage } from 'ov-mobile-shared/src/platform/WebPage';
import type { StyleProp, ViewStyle } from 'react-native';
import { MascotLoader } from '../../components/MascotLoader';

interface PolicyWebViewProps {
  htmlUrl?: string;
  style?: StyleProp<ViewStyle>;
}

/** A page of the service's web site. It scrolls by itself: nothing around it may. */
export function PolicyWebView({ htmlUrl = environmentConfig.privacyPolicyUrl, style }: PolicyWebViewProps) {
  return <WebPage url={htmlUrl} title="Privacy Policy" loader={<MascotLoader />} failed={FailedState} style={style} />;
}

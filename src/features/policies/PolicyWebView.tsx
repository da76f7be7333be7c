import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';
import { WebPage } from 'ov-mobile-shared/src/platform/WebPage';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';

interface PolicyWebViewProps {
  htmlUrl?: string;
  style?: StyleProp<ViewStyle>;
}

/** A page of the service's web site, as high as the screen. */
export function PolicyWebView({ htmlUrl = environmentConfig.privacyPolicyUrl, style }: PolicyWebViewProps) {
  const { height } = useWindowDimensions();
  return <WebPage url={htmlUrl} title="Privacy Policy" style={[{ height }, style]} />;
}

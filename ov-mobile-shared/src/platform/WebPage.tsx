import { type ComponentType, type ReactElement, useRef } from 'react';
import { Linking, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { tokenOf } from '../services/signInLink';
import { colors } from '../styles/colors';

export interface WebPageProps {
  url: string;
  /** What the page is, for those who can't see it. */
  title: string;
  /** Shows until the page has loaded. */
  loader?: ReactElement;
  /** Shows in place of a page that did not come. */
  failed: ComponentType<{ onRetry: () => void }>;
  /** Gets the texts that the page posts to its parent window. */
  onMessage?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The page has no parent here: what it posts there arrives at itself, and is handed on. */
const BRIDGE = `addEventListener('message', ({ data }) => window.ReactNativeWebView.postMessage(String(data)));`;

/** A page of the web inside the app. It can't read the device's files. */
export function WebPage({ url, title, loader, failed: Failed, onMessage, style }: WebPageProps) {
  const page = useRef<WebView<object>>(null);
  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      accessibilityLabel={title}
      originWhitelist={['*']} // all go through `mayLoad`: others would be opened as links, whatever app they start
      allowFileAccess={false}
      bounces={false}
      domStorageEnabled
      incognito // what is typed and signed in there is the member’s alone
      startInLoadingState={loader !== undefined}
      renderLoading={() => <View style={StyleSheet.absoluteFill}>{loader}</View>}
      renderError={() => (
        <View style={[StyleSheet.absoluteFill, styles.failed]}>
          <Failed onRetry={() => page.current?.reload()} />
        </View>
      )}
      injectedJavaScriptBeforeContentLoaded={onMessage && BRIDGE}
      onMessage={({ nativeEvent }: WebViewMessageEvent) => onMessage?.(nativeEvent.data)}
      onShouldStartLoadWithRequest={({ url: target }) => mayLoad(target)}
      style={style}
    />
  );
}

const styles = StyleSheet.create({ failed: { justifyContent: 'center', backgroundColor: colors.screenBG } });

/** Calls and mails are handed to the device. */
function mayLoad(target: string) {
  if (/^(tel|mailto):/.test(target)) Linking.openURL(target).catch(() => {}); // a device that can't
  return /^(https?|about):/.test(target) && !tokenOf(target);
}

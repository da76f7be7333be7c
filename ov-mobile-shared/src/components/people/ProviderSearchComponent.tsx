import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProviderSummary } from '../../api/records';
import { AlertUtil } from '../../services/AlertUtil';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { FloatingInputField } from '../fields/FloatingInputField';
import type { InputHandle } from '../fields/field';
import { Icon } from '../icon/Icon';
import { Page } from '../page/Page';
import { Entry } from '../rows/Entry';
import { ContentLoader } from '../skeletons/ContentLoader';
import { Text } from '../text/Text';

const CODE_LENGTH = 6;

interface ProviderSearchProps {
  isLoading: boolean;
  /** The last search found nobody. */
  notFound: boolean;
  provider?: (ProviderSummary & { colorCode?: string }) | null;
  isConnected: boolean;
  isRequested: boolean;
  /** Whoever searches has found themselves. */
  isSelf?: boolean;
  searchProvider: (code: string) => void;
  /** Told of a code that can't be one. */
  hasError?: () => void;
  resetSearch: () => void;
  connect: (isNew: boolean) => void;
  openProfile: () => void;
  goBack: () => void;
}

/** Finds a provider or a matchmaker by their code. */
export function ProviderSearchComponent(props: ProviderSearchProps) {
  const { isLoading, notFound, provider } = props;
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const field = useRef<InputHandle>(null);

  const search = () => {
    const fits = code.length === CODE_LENGTH;
    setIsWrong(!fits);
    if (fits) return props.searchProvider(code);
    AlertUtil.showErrorMessage(`Code must be ${CODE_LENGTH} characters long`);
    props.hasError?.();
  };
  const clear = () => {
    setCode('');
    setIsWrong(false);
    field.current?.focus();
    props.resetSearch();
  };
  return (
    <Page onBack={props.goBack} title="Add Provider By Code" style={styles.page}>
      <FloatingInputField
        autoFocus
        labelText="Provider Code"
        returnKeyType="search"
        value={code}
        editable={!isLoading}
        hasError={isWrong}
        getRef={(handle) => {
          field.current = handle;
        }}
        changeText={(text) => setCode(text.trim())}
        clearText={clear}
        canClear={!!code}
        submitEditing={search}
      />
      {isLoading ? (
        <ContentLoader type="provider-search-card" />
      ) : notFound ? (
        <Card>
          <View style={styles.nobody}>
            <Icon name="frown" size={48} color="errorIcon" />
            <Text role="heading" face="manropeBold" center>
              NO RESULTS FOR YOUR SEARCH
            </Text>
            <Text color="mediumContrast" center>
              Please try again and make sure the code is correct.
            </Text>
          </View>
        </Card>
      ) : (
        provider && <Found {...props} provider={provider} />
      )}
    </Page>
  );
}

function Found({
  provider,
  isConnected,
  isRequested,
  isSelf,
  connect,
  openProfile,
}: ProviderSearchProps & { provider: NonNullable<ProviderSearchProps['provider']> }) {
  const { fullName, designation, profileImage, colorCode } = provider;
  const isWaiting = isRequested && !isConnected;
  const text = isConnected ? 'GO TO CHAT' : isWaiting ? 'CONNECTION REQUESTED' : 'GET CONNECTED';
  return (
    <Card>
      <Entry
        start={<Avatar user={{ name: fullName, profilePicture: profileImage, colorCode }} size={64} />}
        title={fullName}
        text={designation || 'Therapist'}
      />
      {!isSelf && <PrimaryButton text={text} disabled={isWaiting} onPress={() => connect(!isConnected)} />}
      <PrimaryButton look="second" text="SEE PROFILE" onPress={openProfile} />
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24 },
  nobody: { alignItems: 'center', gap: 8, padding: 16 },
});

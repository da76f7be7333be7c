import { ConfirmDialog } from 'ov-mobile-shared/src/components/sheet/ConfirmDialog';
import { BackHandler, Linking, Platform } from 'react-native';
import { dismissUpdate, isProduction, useUpdateNotice } from './updateNotice';

/** Lies over whatever screen shows. In production there is no way around an update. */
export function UpdateDialog() {
  const storeUrl = useUpdateNotice();
  const update = async () => {
    await Linking.openURL(storeUrl ?? '').catch(console.warn);
    if (Platform.OS === 'android') BackHandler.exitApp();
    else if (!isProduction) dismissUpdate();
  };
  return (
    <ConfirmDialog
      isOpen={storeUrl !== undefined}
      title="Please Update"
      text="You will have to update your app to the latest version to continue using Orvanta."
      confirmText="Update"
      onConfirm={update}
      onCancel={isProduction ? undefined : dismissUpdate}
    />
  );
}

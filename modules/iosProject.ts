import { type ConfigPlugin, withPodfile } from 'expo/config-plugins';

/** The push service would bring a part that asks where members are, to the app and to what shows the notifications. */
const withoutLocation = "ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n";
const wholeSdk = "pod 'OneSignalXCFramework',";
const itsParts = "pod 'OneSignalXCFramework', :subspecs => ['OneSignal', 'OneSignalInAppMessages'],";

/** What the iPhone project needs beside what the libraries' own plugins write into it. */
export const withIosProject: ConfigPlugin = (config) =>
  withPodfile(config, (project) => {
    const { modResults } = project;
    if (!modResults.contents.startsWith(withoutLocation))
      modResults.contents = withoutLocation + modResults.contents.replace(wholeSdk, itsParts);
    return project;
  });

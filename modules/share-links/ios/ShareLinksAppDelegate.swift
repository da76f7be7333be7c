import ExpoModulesCore
import RNBranch

/// Opens the share links' SDK. It is handed none of the links that open the app: a sign-in link carries a token.
public class ShareLinksAppDelegate: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    didFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    // Only builds for a real environment have its key.
    if Bundle.main.object(forInfoDictionaryKey: "branch_key") != nil {
      RNBranch.initSession(launchOptions: nil, isReferrable: true)
    }
    return true
  }
}

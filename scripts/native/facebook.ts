import type { ExpoConfig } from 'expo/config';
import { withAppDelegate, withPodfile } from 'expo/config-plugins';
import { change } from './change';

const withPods = 'use_expo_modules!';
const delegateEnd = '\n}\n\nclass ReactNativeDelegate';

/**
 * On iPhones the library's own delegate would start it, and tell Facebook, at every start of the app, whatever its
 * settings say. So that delegate stays out of the project.
 */
export const withoutFacebookAtStart = (app: ExpoConfig, hasFacebook: boolean): ExpoConfig =>
  withPodfile(app, (project) => {
    const { contents } = project.modResults;
    // Who links the second must tell members, and the store, why the app wants to track them.
    const left = hasFacebook ? "'react-native-fbsdk-next'" : "'react-native-fbsdk-next', 'expo-tracking-transparency'";
    project.modResults.contents = change(contents, withPods, `${withPods}(exclude: [${left}])`);
    return project;
  });

/** What that delegate is needed for: a sign-in in Facebook's own app ends with this address. */
const returnFrom = (scheme: string) => `

  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    if url.scheme == "${scheme}" {
      return FBSDKCoreKit.ApplicationDelegate.shared.application(app, open: url, options: options)
    }
    return super.application(app, open: url, options: options)
  }`;

export const withReturnFromFacebook = (app: ExpoConfig, scheme: string): ExpoConfig =>
  withAppDelegate(app, (project) => {
    const { contents } = project.modResults;
    const withImport = change(contents, 'import React\n', 'import FBSDKCoreKit\nimport React\n');
    project.modResults.contents = change(withImport, delegateEnd, returnFrom(scheme) + delegateEnd);
    return project;
  });

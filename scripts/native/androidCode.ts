/*
 * Puts Kotlin into the generated main application and main activity, each time right before a line
 * that starts React Native or the activity. The line itself is put back after the addition, so the
 * addition runs first. Where a template lacks the line, change throws and the project is not
 * generated without the addition.
 */
import type { ExpoConfig } from 'expo/config';
import { withMainActivity, withMainApplication } from 'expo/config-plugins';
import { change } from './change';

/**
 * Compared letter by letter, with its indent and line end.
 */
const reactLoads = '    loadReactNative(this)\n';
/**
 * A request without a body keeps its IOException, so OkHttp may still send it again.
 */
const sendsOnce = `\
    // OkHttp sends again what its connection broke off, though it may have arrived. A ProtocolException ends that.
    with(com.facebook.react.modules.network.OkHttpClientProvider) {
      setOkHttpClientFactory {
        createClientBuilder().addNetworkInterceptor { chain ->
          try {
            chain.proceed(chain.request())
          } catch (e: java.io.IOException) {
            throw if (chain.request().body == null) e else java.net.ProtocolException(e.message)
          }
        }.build()
      }
    }
`;

/** What the member saves would be stored twice, and a token renewed twice, where a connection breaks. */
export const withoutRepeatedRequests = (app: ExpoConfig): ExpoConfig =>
  withMainApplication(app, (project) => {
    project.modResults.contents = change(project.modResults.contents, reactLoads, sendsOnce + reactLoads);
    return project;
  });

const activityStarts = '    super.onCreate(null)\n';
/**
 * The saved state is there only when Android restores the activity, so a first start keeps its
 * intent.
 */
const takesNewIntents = `\
    // Android brings an ended app back with its first intent. The new one follows before React can take it.
    if (savedInstanceState != null) intent = android.content.Intent()
    addOnNewIntentListener {
      intent = it
      if (it.hasExtra("google.message_id")) {
        expo.modules.notifications.notifications.NotificationManager.onNotificationResponseFromExtras(it.extras!!)
      }
    }
`;

/** A tapped notification or link would open the first page, if the system had ended the app meanwhile. */
export const withLaterIntents = (app: ExpoConfig): ExpoConfig =>
  withMainActivity(app, (project) => {
    project.modResults.contents = change(project.modResults.contents, activityStarts, takesNewIntents + activityStarts);
    return project;
  });

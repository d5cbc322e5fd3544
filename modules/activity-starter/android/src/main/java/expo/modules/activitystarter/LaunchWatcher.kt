package expo.modules.activitystarter

import android.app.Activity
import android.app.Application
import android.content.Intent
import android.os.Build
import android.os.Bundle

/**
 * Whether the link that the app was last started with belongs to an earlier launch. The system delivers such a link
 * again when it has ended the app to free memory, or when the patient returns through the list of recent apps.
 */
internal object LaunchWatcher : Application.ActivityLifecycleCallbacks {
  @Volatile
  var isRedelivery = false
    private set

  // The activity itself is created without its saved state. Only this earlier callback still receives it.
  override fun onActivityPreCreated(activity: Activity, savedInstanceState: Bundle?) =
    note(activity, savedInstanceState != null)

  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.Q) note(activity, savedInstanceState != null)
  }

  private fun note(activity: Activity, isRestored: Boolean) {
    val intent = activity.intent
    if (intent?.data == null) return
    isRedelivery = isRestored || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
  }

  override fun onActivityStarted(activity: Activity) = Unit
  override fun onActivityResumed(activity: Activity) = Unit
  override fun onActivityPaused(activity: Activity) = Unit
  override fun onActivityStopped(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}

package expo.modules.activitystarter

import android.app.Activity
import android.app.Application
import android.os.Bundle
import com.facebook.react.ReactApplication
import com.facebook.react.bridge.LifecycleEventListener
import com.facebook.react.uimanager.UIManagerHelper
import com.facebook.react.uimanager.common.UIManagerType

/**
 * React Native draws nothing any more once its activity is paused. One that has shrunk to a small window is paused,
 * but the patient sees it: without this, the window of a call would show the controls of the whole screen, squeezed,
 * and no change of the call.
 */
internal object SmallWindow : Application.ActivityLifecycleCallbacks {
  override fun onActivityPaused(activity: Activity) {
    // React Native hears of the pause only after this call.
    activity.window.decorView.post {
      if (activity.isInPictureInPictureMode) drawerOf(activity)?.onHostResume()
    }
  }

  /** The window is closed, or the screen dark. */
  override fun onActivityStopped(activity: Activity) {
    drawerOf(activity)?.onHostPause()
  }

  /** What draws this activity. Those of libraries have none. */
  private fun drawerOf(activity: Activity): LifecycleEventListener? {
    val context = (activity.application as ReactApplication).reactHost?.currentReactContext
    if (context == null || context.currentActivity !== activity) return null
    return UIManagerHelper.getUIManager(context, UIManagerType.FABRIC) as? LifecycleEventListener
  }

  override fun onActivityCreated(activity: Activity, savedInstanceState: Bundle?) = Unit
  override fun onActivityStarted(activity: Activity) = Unit
  override fun onActivityResumed(activity: Activity) = Unit
  override fun onActivitySaveInstanceState(activity: Activity, outState: Bundle) = Unit
  override fun onActivityDestroyed(activity: Activity) = Unit
}

package expo.modules.activitystarter

import android.app.Activity
import android.app.Application
import android.os.Bundle
import com.facebook.react.ReactApplication
import com.facebook.react.bridge.LifecycleEventListener
import com.facebook.react.uimanager.UIManagerHelper
import com.facebook.react.uimanager.common.UIManagerType

/**
 * React Native stops rendering when its activity is paused. In picture-in-picture mode an activity is paused but
 * still visible. Without this class, the small window of a call would show the controls of the whole screen,
 * squeezed, and would never update.
 */
internal object SmallWindow : Application.ActivityLifecycleCallbacks {
  override fun onActivityPaused(activity: Activity) {
    // React Native handles the pause only after this callback.
    activity.window.decorView.post {
      if (activity.isInPictureInPictureMode) rendererOf(activity)?.onHostResume()
    }
  }

  /** The window has been closed, or the screen has been turned off. */
  override fun onActivityStopped(activity: Activity) {
    rendererOf(activity)?.onHostPause()
  }

  /** The renderer of this activity. Activities of libraries have none. */
  private fun rendererOf(activity: Activity): LifecycleEventListener? {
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

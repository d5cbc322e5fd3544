package expo.modules.activitystarter

import android.app.Activity
import android.content.Context
import android.os.Bundle
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** Shows an app that a call has started over the lock screen before any JavaScript runs. */
class ActivityStarterPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(
      object : ReactActivityLifecycleListener {
        override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
          if (LockScreen.isCovered) LockScreen.applyTo(activity)
        }
      },
    )
}

package expo.modules.activitystarter

import android.app.Activity
import android.app.Application
import android.content.Context
import android.os.Bundle
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** What has to be done or noted before any JavaScript runs. */
class ActivityStarterPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application) {
          application.registerActivityLifecycleCallbacks(LaunchWatcher)
          application.registerActivityLifecycleCallbacks(SmallWindow)
        }
      },
    )

  /** Shows an app that a call has started over the lock screen. */
  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> =
    listOf(
      object : ReactActivityLifecycleListener {
        override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
          if (LockScreen.isCovered) LockScreen.applyTo(activity)
        }
      },
    )
}

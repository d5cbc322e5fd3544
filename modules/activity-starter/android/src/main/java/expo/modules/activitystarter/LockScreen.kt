package expo.modules.activitystarter

import android.app.Activity
import android.os.Build
import android.view.WindowManager

/** Shows the app over the lock screen, or hides it there. */
internal object LockScreen {
  /**
   * Whether the app is shown over the lock screen. Allowed only while a call rings or is in progress: otherwise anybody
   * who picks up the phone could see the patient's record.
   */
  var showsApp = false

  fun applyTo(activity: Activity) {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O_MR1) {
      activity.setShowWhenLocked(showsApp)
      activity.setTurnScreenOn(showsApp)
      return
    }
    @Suppress("DEPRECATION")
    val flags = WindowManager.LayoutParams.FLAG_SHOW_WHEN_LOCKED or WindowManager.LayoutParams.FLAG_TURN_SCREEN_ON
    if (showsApp) activity.window.addFlags(flags) else activity.window.clearFlags(flags)
  }
}

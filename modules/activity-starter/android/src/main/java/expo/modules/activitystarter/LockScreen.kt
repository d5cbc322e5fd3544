package expo.modules.activitystarter

import android.app.Activity
import android.os.Build
import android.view.WindowManager

/**
 * Whether the app is shown over the lock screen. Allowed only while a call rings or is in progress: otherwise anybody
 * who picks up the phone could see the patient's record.
 */
internal object LockScreen {
  var isCovered = false

  fun applyTo(activity: Activity) {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.O_MR1) {
      activity.setShowWhenLocked(isCovered)
      activity.setTurnScreenOn(isCovered)
      return
    }
    @Suppress("DEPRECATION")
    val flags = WindowManager.LayoutParams.FLAG_SHOW_WHEN_LOCKED or WindowManager.LayoutParams.FLAG_TURN_SCREEN_ON
    if (isCovered) activity.window.addFlags(flags) else activity.window.clearFlags(flags)
  }
}

package expo.modules.activitystarter

import android.app.Activity
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.os.Build
import android.provider.Settings
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Any number that identifies the visit to the settings page in `OnActivityResult`. */
private const val OVERLAY_REQUEST = 7301

/**
 * Brings the app to the front when a professional calls, even if it is closed. Also reports how the app was started.
 */
class ActivityStarterModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val activity: Activity?
    get() = appContext.currentActivity

  private var overlayQuestion: Promise? = null

  override fun definition() = ModuleDefinition {
    Name("ActivityStarter")

    Function("isRedelivery") { LaunchWatcher.isRedelivery }

    AsyncFunction("wakeUpApp") { options: Map<String, String> ->
      openApp(options)
      // Since Android 10, only apps that may draw over others can come to the front. The system doesn't
      // report a refusal.
      Build.VERSION.SDK_INT < Build.VERSION_CODES.Q || Settings.canDrawOverlays(context)
    }

    AsyncFunction("bringToFront") {
      openApp(emptyMap())
    }

    AsyncFunction("askForDisplayOverOtherAppsPermission") { promise: Promise ->
      val asking = activity ?: throw Exceptions.MissingActivity()
      if (Settings.canDrawOverlays(context)) {
        promise.resolve(true)
      } else {
        val page = Uri.parse("package:" + context.packageName)
        asking.startActivityForResult(Intent(Settings.ACTION_MANAGE_OVERLAY_PERMISSION, page), OVERLAY_REQUEST)
        overlayQuestion?.resolve(false)
        overlayQuestion = promise
      }
    }.runOnQueue(Queues.MAIN)

    // The settings page returns no result, so the permission is read again.
    OnActivityResult { _, result ->
      if (result.requestCode == OVERLAY_REQUEST) {
        overlayQuestion?.resolve(Settings.canDrawOverlays(context))
        overlayQuestion = null
      }
    }

    AsyncFunction("showOverLockScreen") { isShown: Boolean ->
      LockScreen.showsApp = isShown
      activity?.let(LockScreen::applyTo)
    }.runOnQueue(Queues.MAIN)
  }

  private fun openApp(options: Map<String, String>) {
    val intent = context.packageManager.getLaunchIntentForPackage(context.packageName) ?: return
    intent.addFlags(Intent.FLAG_ACTIVITY_NEW_TASK or Intent.FLAG_ACTIVITY_REORDER_TO_FRONT)
    for ((name, value) in options) intent.putExtra(name, value)
    context.startActivity(intent)
  }
}

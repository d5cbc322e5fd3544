import ExpoModulesCore
import UIKit

/// iOS stops an app moments after the patient has left it; a window gives it the time to hear an answer.
public final class BackgroundWindowModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BackgroundWindow")

    AsyncFunction("open") { () -> Int in
      var window = UIBackgroundTaskIdentifier.invalid
      window = UIApplication.shared.beginBackgroundTask {
        // The system ends an app that overstays.
        UIApplication.shared.endBackgroundTask(window)
      }
      return window.rawValue
    }
    .runOnQueue(.main)

    AsyncFunction("close") { (window: Int) in
      UIApplication.shared.endBackgroundTask(UIBackgroundTaskIdentifier(rawValue: window))
    }
    .runOnQueue(.main)
  }
}

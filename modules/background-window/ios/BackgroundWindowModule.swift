import ExpoModulesCore
import UIKit

/// iOS suspends an app moments after the patient leaves it. Between `open` and `close` the app keeps running.
public final class BackgroundWindowModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BackgroundWindow")

    AsyncFunction("open") { () -> Int in
      var window = UIBackgroundTaskIdentifier.invalid
      window = UIApplication.shared.beginBackgroundTask {
        // The system kills an app that does not end its task in time.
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

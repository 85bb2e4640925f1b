import ExpoModulesCore
import UIKit

public class BackgroundTimeModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BackgroundTime")

    AsyncFunction("begin") { () -> Int in
      var time = UIBackgroundTaskIdentifier.invalid
      // The phone ends an app that doesn't give the time back when it runs out.
      time = UIApplication.shared.beginBackgroundTask { UIApplication.shared.endBackgroundTask(time) }
      return time.rawValue
    }.runOnQueue(.main)

    AsyncFunction("end") { (time: Int) in
      UIApplication.shared.endBackgroundTask(UIBackgroundTaskIdentifier(rawValue: time))
    }.runOnQueue(.main)
  }
}

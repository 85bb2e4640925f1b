import ExpoModulesCore
import UserNotifications

public class PushPermissionModule: Module {
  public func definition() -> ModuleDefinition {
    Name("PushPermission")

    // The phone asks once. Later calls end at once, whatever the answer was.
    AsyncFunction("request") { (promise: Promise) in
      UNUserNotificationCenter.current().requestAuthorization(options: [.alert, .badge, .sound]) { _, error in
        if let error {
          promise.reject(error)
        } else {
          promise.resolve()
        }
      }
    }
  }
}

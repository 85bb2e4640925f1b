import ExpoModulesCore
import UIKit

public class AppLinksModule: Module {
  public func definition() -> ModuleDefinition {
    Name("AppLinks")

    // Gives whether an app has taken the web address. A browser doesn't count.
    AsyncFunction("open") { (address: URL, promise: Promise) in
      UIApplication.shared.open(address, options: [.universalLinksOnly: true]) { isTaken in
        promise.resolve(isTaken)
      }
    }.runOnQueue(.main)
  }
}

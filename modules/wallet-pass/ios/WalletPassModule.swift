import ExpoModulesCore
import PassKit

public class WalletPassModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WalletPass")

    Function("canAddPasses") {
      PKAddPassesViewController.canAddPasses()
    }

    // Takes the pass's file as base64 text, and has the wallet ask the customer whether to add it.
    AsyncFunction("addPass") { (file: String) in
      guard let data = Data(base64Encoded: file, options: .ignoreUnknownCharacters) else {
        throw UnreadablePassException()
      }
      let question = PKAddPassesViewController(pass: try PKPass(data: data))
      guard let question, let screen = appContext?.utilities?.currentViewController() else {
        throw NoScreenException()
      }
      screen.present(question, animated: true)
    }.runOnQueue(.main)
  }
}

final internal class UnreadablePassException: Exception {
  override var reason: String {
    "The pass is no base64 text"
  }
}

final internal class NoScreenException: Exception {
  override var reason: String {
    "There is no screen to show the pass on"
  }
}

import ExpoModulesCore

public class BackupExclusionModule: Module {
  public func definition() -> ModuleDefinition {
    Name("BackupExclusion")

    // Takes the address of a file or folder that exists.
    Function("exclude") { (address: URL) in
      var item = address
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try item.setResourceValues(values)
    }
  }
}

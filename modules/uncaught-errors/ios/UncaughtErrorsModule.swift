import ExpoModulesCore

/// Tells the scripts of errors that nothing in the phone's own code has caught.
public class UncaughtErrorsModule: Module {
  // The system's hook takes a function without a context.
  private static weak var current: UncaughtErrorsModule?

  public func definition() -> ModuleDefinition {
    Name("UncaughtErrors")
    Events("onUncaughtError")

    OnCreate {
      UncaughtErrorsModule.current = self
      NSSetUncaughtExceptionHandler { exception in
        UncaughtErrorsModule.current?.sendEvent("onUncaughtError", [
          "description": exception.reason ?? exception.name.rawValue
        ])
        // The app ends when this function returns, so the thread's loop goes on from here.
        while true {
          CFRunLoopRunInMode(.defaultMode, 0.1, false)
          Thread.sleep(forTimeInterval: 0.001)
        }
      }
    }
  }
}

package club.tavrosa.uncaughterrors

import android.os.Looper
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells the scripts of errors that nothing in the phone's own code has caught. */
class UncaughtErrorsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("UncaughtErrors")
    Events("onUncaughtError")

    OnCreate {
      val endApp = Thread.getDefaultUncaughtExceptionHandler()
      Thread.setDefaultUncaughtExceptionHandler { thread, error ->
        if (thread == Looper.getMainLooper().thread) {
          // Without this thread the app can't draw any more.
          endApp?.uncaughtException(thread, error)
        } else {
          sendEvent("onUncaughtError", mapOf("description" to error.toString()))
        }
      }
    }
  }
}

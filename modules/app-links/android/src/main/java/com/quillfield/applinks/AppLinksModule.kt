package com.quillfield.applinks

import android.content.ActivityNotFoundException
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.os.Build
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class AppLinksModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("AppLinks")

    // Gives whether an app has taken the web address. A browser doesn't count.
    AsyncFunction("open") { address: String ->
      openInApp(Uri.parse(address))
    }

    // Gives whether a browser has taken the web address. Apps that claim it are passed by, as this one is for its own pages.
    AsyncFunction("openInBrowser") { address: String ->
      openInBrowser(Uri.parse(address))
    }
  }

  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private fun openInApp(address: Uri): Boolean {
    val intent = viewing(address).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) {
      intent.addFlags(Intent.FLAG_ACTIVITY_REQUIRE_NON_BROWSER)
    } else {
      // Older phones don't know that flag, but tell which apps there are.
      val claimant = (packagesFor(viewing(address)) - browsers()).firstOrNull() ?: return false
      intent.setPackage(claimant)
    }
    return start(intent)
  }

  private fun openInBrowser(address: Uri): Boolean {
    val browser = browsers().firstOrNull() ?: return false
    return start(viewing(address).setPackage(browser).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK))
  }

  private fun start(intent: Intent) = try {
    context.startActivity(intent)
    true
  } catch (_: ActivityNotFoundException) {
    false
  }

  private fun viewing(address: Uri) = Intent(Intent.ACTION_VIEW, address).addCategory(Intent.CATEGORY_BROWSABLE)

  /** The one that the phone's owner has chosen comes first. */
  private fun browsers() = packagesFor(viewing(Uri.fromParts("https", "", null)))

  private fun packagesFor(intent: Intent) =
    context.packageManager.queryIntentActivities(intent, 0).map { it.activityInfo.packageName }.toSet()
}

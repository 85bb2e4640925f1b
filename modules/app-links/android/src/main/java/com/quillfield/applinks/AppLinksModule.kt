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
  }

  private fun openInApp(address: Uri): Boolean {
    val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
    val intent = viewing(address).addFlags(Intent.FLAG_ACTIVITY_NEW_TASK)
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.R) {
      intent.addFlags(Intent.FLAG_ACTIVITY_REQUIRE_NON_BROWSER)
    } else {
      // Older phones don't know that flag, but tell which apps there are.
      val browsers = context.packagesFor(viewing(Uri.fromParts("https", "", null)))
      val claimant = (context.packagesFor(viewing(address)) - browsers).firstOrNull() ?: return false
      intent.setPackage(claimant)
    }
    return try {
      context.startActivity(intent)
      true
    } catch (_: ActivityNotFoundException) {
      false
    }
  }

  private fun viewing(address: Uri) = Intent(Intent.ACTION_VIEW, address).addCategory(Intent.CATEGORY_BROWSABLE)

  private fun Context.packagesFor(intent: Intent) =
    packageManager.queryIntentActivities(intent, 0).map { it.activityInfo.packageName }.toSet()
}

package com.quillfield.requests

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.NetworkingModule
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package

/** Has every request of the app's code pass by [SentOnce] and [HeadersStayHome], and leave by connections that live. */
class RequestsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) {
        NetworkingModule.setCustomClientBuilder {
          it.addInterceptor(SentOnce).useLivingConnections().addNetworkInterceptor(HeadersStayHome)
        }
      }
    })
}

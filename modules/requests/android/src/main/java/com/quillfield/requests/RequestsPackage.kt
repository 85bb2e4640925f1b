package com.quillfield.requests

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.NetworkingModule
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.File
import okhttp3.Cache

/**
 * Has pictures and requests leave by connections that live, and every request of the app's code pass by [SentOnce] and
 * [HeadersStayHome].
 */
class RequestsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context): List<ApplicationLifecycleListener> =
    listOf(object : ApplicationLifecycleListener {
      override fun onCreate(application: Application) {
        OkHttpClientProvider.setOkHttpClientFactory {
          OkHttpClientProvider.createClientBuilder().useLivingConnections().build()
        }
        // As React Native has it without a factory. Pictures are kept elsewhere, and would leave no room for replies.
        val replies = Cache(File(application.cacheDir, "http-cache"), 10L * 1024 * 1024)
        NetworkingModule.setCustomClientBuilder {
          it.cache(replies).useFreshConnections().addInterceptor(SentOnce).addNetworkInterceptor(HeadersStayHome)
        }
      }
    })
}

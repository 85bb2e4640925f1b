package com.quillfield.requests

import android.os.SystemClock
import java.io.IOException
import java.net.InetAddress
import java.net.InetSocketAddress
import java.net.Proxy
import java.net.SocketTimeoutException
import java.util.concurrent.ConcurrentHashMap
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.Call
import okhttp3.ConnectionPool
import okhttp3.Dns
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.OkHttpClient
import okhttp3.Protocol
import okhttp3.Response

/**
 * Has pictures and requests leave by connections that live. By itself, the phone waits for an address that doesn't answer,
 * and for a connection that a network has forgotten, until the request's time is over. A picture has none, and waits for
 * minutes.
 */
internal fun OkHttpClient.Builder.useLivingConnections() =
  connectTimeout(5, SECONDS)
    // Nothing else may have a limit of this kind: `ConnectAgain` takes it for a sign that nothing has been sent.
    .readTimeout(0, SECONDS)
    .writeTimeout(0, SECONDS)
    .addInterceptor(ConnectAgain)
    .dns(AnsweringFirst)
    .eventListener(AnsweringFirst)
    // HTTP/2 alone has pings. Over HTTP/1.1, a dead connection ends with the first request that meets it.
    .pingInterval(5, SECONDS)
    // While connections rest, their pings use up the battery.
    .connectionPool(ConnectionPool(5, 30, SECONDS))

/**
 * Many servers hang up after five seconds of rest. The phone would notice only by the next request, and mustn't send that
 * again if it changes something.
 */
internal fun OkHttpClient.Builder.useFreshConnections() = connectionPool(pool.also { dropThoseFromBeforeSleep() })

private val pool = ConnectionPool(5, 4, SECONDS)

private var sleptMs = 0L

/** The pool's clock stands still while the phone sleeps, the servers' clocks don't. */
private fun dropThoseFromBeforeSleep() {
  val nowSleptMs = SystemClock.elapsedRealtime() - SystemClock.uptimeMillis()
  if (nowSleptMs - sleptMs > 1000) pool.evictAll()
  sleptMs = nowSleptMs
}

/** A crowded service may take longer to let somebody in than the phone should wait for a dead address. */
private object ConnectAgain : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    // For about as long as the phone would try by itself. Most requests have a limit of their own, whose clock stands still
    // while the phone sleeps. This one goes on: nobody wants to have ordered something hours later.
    val end = SystemClock.elapsedRealtime() + SECONDS.toMillis(120)
    while (true) {
      try {
        return chain.proceed(chain.request())
      } catch (late: SocketTimeoutException) {
        if (SystemClock.elapsedRealtime() > end) throw late
      }
    }
  }
}

/** Of a service's addresses, those come last that didn't answer. */
private object AnsweringFirst : EventListener(), Dns {
  private val silent = ConcurrentHashMap.newKeySet<InetAddress>()

  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it in silent }

  override fun connectFailed(
    call: Call,
    inetSocketAddress: InetSocketAddress,
    proxy: Proxy,
    protocol: Protocol?,
    ioe: IOException,
  ) {
    // Behind some proxies, the phone doesn't know it.
    inetSocketAddress.address?.let { silent += it }
  }

  override fun connectEnd(call: Call, inetSocketAddress: InetSocketAddress, proxy: Proxy, protocol: Protocol?) {
    inetSocketAddress.address?.let { silent -= it }
  }
}

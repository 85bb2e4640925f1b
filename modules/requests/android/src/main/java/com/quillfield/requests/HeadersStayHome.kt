package com.quillfield.requests

import okhttp3.Interceptor
import okhttp3.Response

/**
 * Sessions and keys are for the host that a request was sent to. When that points to another one, the request goes there
 * without its headers, as it does on an iPhone.
 */
internal object HeadersStayHome : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val sent = chain.call().request()
    val request = chain.request()
    if (request.url.host == sent.url.host) return chain.proceed(request)

    val stripped = request.newBuilder()
    for (name in sent.headers.names()) stripped.removeHeader(name)
    return chain.proceed(stripped.build())
  }
}

package com.quillfield.requests

import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okhttp3.Response
import okio.BufferedSink

/**
 * By itself, the phone sends a request again whose connection has broken before the reply, as on the way from wifi to the
 * mobile network: a service that has acted on the first one would act twice. As on an iPhone, the app hears that the
 * connection is lost instead, and looks up what has become of it.
 */
internal object SentOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    if (request.method == "GET" || request.method == "HEAD") return chain.proceed(request)
    val body = OneShotBody(request.body ?: ByteArray(0).toRequestBody())
    return chain.proceed(request.newBuilder().method(request.method, body).build())
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

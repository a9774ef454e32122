const { withMainApplication } = require('expo/config-plugins');

const START = '    loadReactNative(this)\n';

/**
 * When the line closes before the answer, Android's HTTP client sends the request once more: two pets, two
 * visits. A body marked "one shot" is never sent again, and the app finds out what was done.
 *
 * And the client would wait for ever. It loads five pictures at a time: if none of them came, no other would.
 */
module.exports = (config) =>
  withMainApplication(config, (project) => {
    const { modResults } = project;
    modResults.contents = modResults.contents.replace(
      START,
      (start) => `    val http = com.facebook.react.modules.network.OkHttpClientProvider
    http.setOkHttpClientFactory {
      val builder = http.createClientBuilder().readTimeout(60, java.util.concurrent.TimeUnit.SECONDS)
      builder.addInterceptor { chain ->
        val request = chain.request()
        val sentOnce = request.body?.let { body ->
          object : okhttp3.RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
            override fun isOneShot() = true
          }
        }
        chain.proceed(request.newBuilder().method(request.method, sentOnce).build())
      }.build()
    }

${start}`,
    );
    return project;
  });

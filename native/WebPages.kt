package vn.velka.web

import android.graphics.Bitmap
import android.os.Message
import android.view.View
import android.webkit.PermissionRequest
import android.webkit.WebChromeClient
import android.webkit.WebView
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewWrapper

/**
 * Takes the place of the library's own pages, which hand the camera to any web site once the app itself may use it. Of two managers that
 * bear the same name React Native takes the last.
 */
class WebPages : ReactPackage {
  override fun createViewManagers(reactContext: ReactApplicationContext): List<ViewManager<in Nothing, in Nothing>> = listOf(Manager())
}

private class Manager : RNCWebViewManager() {
  /** The library has set the page up, for some changes with a new client, and now loads it. */
  override fun onAfterUpdateTransaction(view: RNCWebViewWrapper) {
    val page = view.webView
    val client = page.webChromeClient
    if (client != null && client !is WithoutCamera) page.webChromeClient = WithoutCamera(page, client)
    super.onAfterUpdateTransaction(view)
  }
}

/** Leaves to the library's client what that does in its own way for each page: films on the whole screen, and new windows. */
private class WithoutCamera(page: RNCWebView, private val own: WebChromeClient) : RNCWebChromeClient(page) {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  override fun getDefaultVideoPoster(): Bitmap? = own.defaultVideoPoster

  override fun onShowCustomView(view: View, callback: CustomViewCallback) = own.onShowCustomView(view, callback)

  override fun onHideCustomView() = own.onHideCustomView()

  override fun onCreateWindow(view: WebView, isDialog: Boolean, isUserGesture: Boolean, resultMsg: Message) =
    own.onCreateWindow(view, isDialog, isUserGesture, resultMsg)
}

package vn.velka.notifications

import android.app.Notification.BigPictureStyle
import android.app.Notification.Builder
import android.content.Context
import android.net.Uri
import expo.modules.notifications.notifications.model.Notification
import expo.modules.notifications.notifications.model.NotificationBehaviorRecord
import expo.modules.notifications.notifications.presentation.builders.downloadImage
import expo.modules.notifications.service.NotificationsService
import expo.modules.notifications.service.delegates.ExpoPresentationDelegate

/** Draws the picture that a notification names; the service of expo-notifications shows its texts only. */
class PictureNotifications : NotificationsService() {
  override fun getPresentationDelegate(context: Context) = Presentation(context)
}

class Presentation(context: Context) : ExpoPresentationDelegate(context) {
  override suspend fun createNotification(
    notification: Notification,
    notificationBehavior: NotificationBehaviorRecord?
  ): android.app.Notification {
    val plain = super.createNotification(notification, notificationBehavior)
    val address = notification.notificationRequest.content.body?.optString("big_image_url")
    if (address.isNullOrEmpty()) return plain
    val picture = downloadImage(Uri.parse(address)) ?: return plain
    return Builder.recoverBuilder(context, plain)
      .setLargeIcon(picture)
      .setStyle(BigPictureStyle().bigPicture(picture).bigLargeIcon(picture))
      .build()
  }
}

internal import ExpoNotifications
import UIKit
import UserNotifications

/// Shows what arrives in front, a push with its picture. Firebase would show it without, but Expo's manager asks here first, and only the
/// first answer counts.
final class PicturePushes: NotificationDelegate {
  static func start() {
    NotificationCenterManager.shared.addDelegate(PicturePushes())
  }

  private let downloads: URLSession = {
    let settings = URLSessionConfiguration.default
    settings.timeoutIntervalForResource = 5
    return URLSession(configuration: settings)
  }()

  func willPresent(
    _ notification: UNNotification,
    completionHandler: @escaping (UNNotificationPresentationOptions) -> Void
  ) -> Bool {
    let request = notification.request
    let options = request.content.userInfo["fcm_options"] as? [String: Any]
    guard
      request.trigger is UNPushNotificationTrigger,
      let address = options?["image"] as? String,
      let url = URL(string: address),
      let content = request.content.mutableCopy() as? UNMutableNotificationContent
    else {
      completionHandler([.banner, .list, .sound])
      return true
    }
    completionHandler([])
    // Firebase knows a push by this, and would tell the app of it once more.
    content.userInfo.removeValue(forKey: "gcm.message_id")
    downloads.downloadTask(with: url) { file, response, _ in
      if let file, let name = response?.suggestedFilename {
        // By its ending iOS knows what the file holds.
        let picture = file.appendingPathExtension((name as NSString).pathExtension)
        try? FileManager.default.moveItem(at: file, to: picture)
        let middle = CGRect(x: 0.25, y: 0.25, width: 0.5, height: 0.5).dictionaryRepresentation
        if let attachment = try? UNNotificationAttachment(
          identifier: "picture", url: picture, options: [UNNotificationAttachmentOptionsThumbnailClippingRectKey: middle]
        ) {
          content.attachments = [attachment]
        }
      }
      UNUserNotificationCenter.current().add(UNNotificationRequest(identifier: request.identifier, content: content, trigger: nil))
    }.resume()
    return true
  }
}

const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withAppDelegate, withPlugins } = require('expo/config-plugins');
const { insert } = require('./insert');

const newFields = `    // React Native makes new fields out of those that have gone. One that iOS had filled with a strong password stayed yellow and locked,
    // and one of a single line that had held several lost the key above its number pad.
    let never: @convention(block) (AnyObject) -> Bool = { _ in false }
    class_addMethod(
      object_getClass(NSClassFromString("RCTTextInputComponentView")),
      NSSelectorFromString("shouldBeRecycled"),
      imp_implementationWithBlock(unsafeBitCast(never, to: AnyObject.self)),
      "B@:"
    )`;

const wholeRecord = `    // What updates have noted is looked through at each start. A line that broke off in its writing ended the app there, from then on always.
    if let notes = FileManager.default.urls(for: .applicationSupportDirectory, in: .userDomainMask).first {
      try? FileManager.default.removeItem(at: notes.appendingPathComponent("dev.expo.modules.core.logging.expo-updates.txt"))
    }`;

const safeRestart = `    // An update starts the code anew while the engine of the old is still being taken down. What that clears away must be there until then,
    // or the app ends.
    NotificationCenter.default.addObserver(
      forName: Notification.Name("RCTTriggerReloadCommandNotification"), object: nil, queue: nil
    ) { _ in
      guard let place = class_getInstanceVariable(type(of: factory), "_appContext") else { return }
      let old = object_getIvar(factory, place)
      DispatchQueue.main.asyncAfter(deadline: .now() + 10) { withExtendedLifetime(old) {} }
    }`;

const withOwnStart = config =>
  withAppDelegate(config, result => {
    insert(result, 'velka-fields', newFields, { above: /^ +let delegate = ReactNativeDelegate\(\)$/ });
    insert(result, 'velka-record', wholeRecord, { above: /^ +let delegate = ReactNativeDelegate\(\)$/ });
    insert(result, 'velka-pushes', '    PicturePushes.start()', { above: /^ +let delegate = ReactNativeDelegate\(\)$/ });
    insert(result, 'velka-restart', safeRestart, { below: /^ +reactNativeFactory = factory$/ });
    return result;
  });

const withPicturePushes = config =>
  IOSConfig.XcodeProjectFile.withBuildSourceFile(config, {
    filePath: 'PicturePushes.swift',
    contents: readFileSync(join(__dirname, 'PicturePushes.swift'), 'utf8'),
    overwrite: true,
  });

/** What the iOS project needs beside what the libraries bring. */
module.exports = config => withPlugins(config, [withOwnStart, withPicturePushes]);

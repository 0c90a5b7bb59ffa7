const { withAppDelegate } = require('expo/config-plugins');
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

/** What the iOS project needs beside what the libraries bring. */
module.exports = config =>
  withAppDelegate(config, result => {
    insert(result, 'velka-fields', newFields, { above: /^ +let delegate = ReactNativeDelegate\(\)$/ });
    return result;
  });

const { withAndroidManifest } = require('expo/config-plugins');

const views = ['http', 'https', 'market'].map(scheme => ['VIEW', scheme]);
const links = [...views, ['SENDTO', 'mailto'], ['DIAL', 'tel']];

/** Android tells an app only of those links that it has declared; without this every "can this be opened?" is answered with no. */
module.exports = config =>
  withAndroidManifest(config, result => {
    const { manifest } = result.modResults;
    const intent = links.map(([action, scheme]) => ({
      action: [{ $: { 'android:name': `android.intent.action.${action}` } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return result;
  });

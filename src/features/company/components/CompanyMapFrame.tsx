import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { isWebAddress } from '#/services/utilities/links';
import { escapeHtml } from '#/services/utilities/text';
import { WebPage } from '#/UIComponents/WebPage';

/** The map that a company gives for its address; nothing without one. */
export const CompanyMapFrame = ({ link, style }: { link?: string; style?: StyleProp<ViewStyle> }) =>
  isWebAddress(link) && (
    <View style={[styles.frame, style]}>
      <WebPage html={pageWith(link)} style={styles.page} />
    </View>
  );

const pageWith = (link: string) => `<!DOCTYPE html>
<html>
  <head><meta name="viewport" content="width=device-width, initial-scale=1.0"></head>
  <body style="margin: 0; padding: 0; overflow: hidden">
    <iframe src="${escapeHtml(link)}" sandbox="allow-scripts allow-same-origin allow-presentation" style="display: block; width: 100%; height: 100vh; border: 0"></iframe>
  </body>
</html>`;

const styles = StyleSheet.create({
  frame: { height: 297, overflow: 'hidden', borderRadius: 12, backgroundColor: ColorEnum.neutral10 },
  // Some phones fail to draw a fully opaque page that is clipped.
  page: { opacity: 0.99 },
});

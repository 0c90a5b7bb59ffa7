import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { updates } from '#/platform/updates';
import { ColorEnum } from '#/services/colors';
import { appVersion } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';

/** The installed version, and the update over the air that runs on it. */
export function AppVersionLine() {
  const [label] = useState(updates.label);
  return <AppText style={styles.version}>{`Phiên bản ứng dụng: ${appVersion} ${label && ` (${label.replace('v', '')})`}`}</AppText>;
}

const styles = StyleSheet.create({
  version: { textAlign: 'center', fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
});

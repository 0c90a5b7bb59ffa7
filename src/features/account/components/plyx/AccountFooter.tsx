import { StyleSheet, View } from 'react-native';
import { Button } from '#/UIComponents/Button';
import { AppVersionLine } from '../AppVersionLine';
import { askToSignOut } from '../accountActions';

export const AccountFooter = () => (
  <View style={styles.footer}>
    <AppVersionLine />
    <Button title="Đăng xuất" kind="outline" size="medium" onPress={askToSignOut} />
  </View>
);

const styles = StyleSheet.create({ footer: { gap: 16, paddingTop: 8 } });

import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { BackHeader } from '#/UIComponents/BackHeader';
import { Button } from '#/UIComponents/Button';
import { BasicFormKit } from '#/UIComponents/Form/BasicFormKit';
import { useSettingsRecord } from './useSettingsRecord';

const consents = [
  {
    key: 'flg_job_offer',
    label: 'Nhận cơ hội việc làm tốt hơn từ Velka',
    text: 'Nhận cơ hội việc làm với mức lương cao hơn 20 - 50% lương hiện tại. Mỗi khi có công việc phù hợp, Velka sẽ gửi thông báo tới bạn qua email hoặc điện thoại.',
  },
  {
    key: 'flg_velka_review',
    label: 'Cho phép Velka hỗ trợ sửa và đánh giá CV',
    text: 'Velka giúp bạn cải thiện chất lượng CV.',
  },
] as const;
type Edited = Partial<Record<(typeof consents)[number]['key'], boolean>>;

export function PrivacySettings() {
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const [edited, setEdited] = useState<Edited>({});
  const { record, save } = useSettingsRecord(fresh => {
    const { time_job_offer, ...settings } = fresh.privacy_settings ?? {};
    const given = { ...settings, ...edited };
    const [flg_job_offer, flg_velka_review] = consents.map(({ key }) => (given[key] ? 1 : 0));
    dispatch(userActions.updatePrivacySettings({ settings: { ...settings, flg_job_offer, flg_velka_review } }));
  });
  const given = { ...record?.privacy_settings, ...edited };
  return (
    <View style={styles.screen}>
      <BackHeader title="Cài đặt bảo mật" style={{ marginTop: top }} />
      <ScrollView contentContainerStyle={styles.content}>
        {consents.map(({ key, label, text }) => (
          <View key={key} style={styles.consent}>
            <BasicFormKit.FormCheckBox
              label={label}
              active={Boolean(given[key])}
              onPress={() => setEdited({ ...edited, [key]: !given[key] })}
            />
            <AppText style={styles.text}>{text}</AppText>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.footer, { marginBottom: bottom }]}>
        <Button title="Hủy" kind="secondary" onPress={() => Actions.pop()} style={styles.button} />
        <Button title="Áp dụng" onPress={save} style={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  content: { gap: 24, padding: 16 },
  consent: { gap: 4 },
  // Under the label, which follows the box
  text: { marginLeft: 28, fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
  footer: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  button: { flex: 1 },
});

import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { useGetPlyxStatus } from '#/services/store/hooks';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import { BasicInformationForm, type BasicInformationHandle } from '../components/editors/BasicInformationForm';
import { PlyxBasicInformationForm } from '../components/editors/PlyxBasicInformationForm';

/** What stands at the head of the profile. The two editions keep different things there. */
export function UpdateProfileBasicInformation() {
  const { bottom } = useSafeAreaInsets();
  const Form = useGetPlyxStatus() ? PlyxBasicInformationForm : BasicInformationForm;
  const form = useRef<BasicInformationHandle>(null);
  return (
    <View style={styles.page}>
      <TitleBackHeader title="Cập nhật thông tin cơ bản" />
      <KeyboardScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.body}
        footer={
          <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
            <Button title="Cập nhật" onPress={() => form.current?.submit()} />
          </View>
        }
      >
        <Form ref={form} />
      </KeyboardScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  body: { gap: 16, padding: 16, paddingBottom: 48 },
  footer: {
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
    backgroundColor: ColorEnum.white,
  },
});

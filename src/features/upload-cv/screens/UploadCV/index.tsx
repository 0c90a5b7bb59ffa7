import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CVFileField } from '#/features/jobs/components/apply/CVFile';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { images } from '#/services/images';
import type { ScreenProps } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import { ProgressUploadingCV } from './ProgressUploadingCV';
import { useUploadCV } from './useUploadCV';

/** Takes a CV file from the phone into the user's library. */
export function UploadCV({ route }: ScreenProps<'UploadCV'>) {
  const { bottom } = useSafeAreaInsets();
  const { file, error, isUploading, percent, pick, remove, upload } = useUploadCV(route.key);
  return (
    <View style={styles.screen}>
      <TitleBackHeader title="Tải CV lên" style={styles.header} />
      <KeyboardScrollView
        contentContainerStyle={styles.content}
        footer={
          <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
            <Button title="Tải CV lên" disabled={isUploading} onPress={upload} />
          </View>
        }
      >
        <UploadCVIntro />
        <CVFileField file={file} error={error} onPick={() => void pick()} onRemove={remove}>
          {isUploading && <ProgressUploadingCV percent={percent} />}
        </CVFileField>
      </KeyboardScrollView>
    </View>
  );
}

const UploadCVIntro = () => (
  <View style={styles.banner}>
    <AppText style={styles.title}>Upload CV để các cơ hội việc làm tự tìm đến bạn</AppText>
    <AppText style={styles.text}>Giảm đến 50% thời gian cần thiết để tìm được một công việc phù hợp</AppText>
    <Image source={images.uploadCV.doc_icon} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  header: { minHeight: 64 + statusBarHeight },
  content: { gap: 16, padding: 16 },
  banner: { gap: 8, padding: 16, paddingRight: 136, borderRadius: 12, backgroundColor: ColorEnum.accentPrimary20, overflow: 'hidden' },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  picture: { position: 'absolute', right: 4, bottom: -16, width: 128, height: 128 },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: ColorEnum.neutral10, backgroundColor: ColorEnum.white },
});

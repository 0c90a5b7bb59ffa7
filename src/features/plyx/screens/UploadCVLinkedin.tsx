import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { CVFileField } from '#/features/jobs/components/apply/CVFile';
import { checkCVFile, isCVFile } from '#/features/jobs/cvSources';
import type { PickedFile } from '#/platform/documents';
import { dataServices } from '#/services/dataServices';
import { images } from '#/services/images';
import { pickDocument } from '#/services/utilities/documents';
import { AppText } from '#/UIComponents/AppText';
import { CVScanPage } from '../components/register/CVScanPage';
import { useCVScan } from '../components/register/useCVScan';

/** Fills the profile from the document that LinkedIn makes of a user's page there. */
export function UploadCVLinkedin() {
  const scan = useCVScan();
  const [file, setFile] = useState<PickedFile>();
  const pick = async () => {
    const picked = await pickDocument();
    if (picked) setFile(picked);
  };
  return (
    <CVScanPage
      title="Tải hồ sơ từ Linkedin"
      scan={scan}
      action="Tải lên"
      onStart={file && isCVFile(file) ? () => void scan.read(() => dataServices.userSenior.syncCVUpload(file)) : undefined}
    >
      <Image source={images.profile.guide_upload_linkedin} style={styles.guide} resizeMode="cover" />
      <AppText style={styles.text}>
        Đăng nhập vào tài khoản Linkedin.{'\n'}
        Chọn <AppText style={styles.strong}>More - Save to PDF</AppText>.{'\n'}
        Sau đó <AppText style={styles.strong}>tải tệp PDF</AppText> lên Velka.
      </AppText>
      <CVFileField file={file} error={checkCVFile(file)} onPick={() => void pick()} onRemove={() => setFile(undefined)} />
    </CVScanPage>
  );
}

const text = { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400' } as const;
const styles = StyleSheet.create({
  guide: { width: '100%', height: 'auto', aspectRatio: 85 / 66, borderRadius: 12 },
  text,
  strong: { ...text, fontWeight: '700' },
});

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Button } from '#/UIComponents/Button';
import { PageFooter } from '#/UIComponents/PageFooter';
import { TitleBackHeader } from '#/UIComponents/TitleBackHeader';
import { CVProcessingModal } from './CVProcessingModal';
import { ScanSuccessSheet } from './ScanSuccessSheet';
import type { CVScan } from './useCVScan';

type CVScanPageProps = {
  title: string;
  scan: CVScan;
  /** The button that starts the scan */
  action: string;
  /** Missing while there is nothing to read. */
  onStart?: () => void;
  children: ReactNode;
};

/** A choice of a CV, and the steps from there to the profile. */
export const CVScanPage = ({ title, scan, action, onStart, children }: CVScanPageProps) => (
  <View style={styles.page}>
    <TitleBackHeader title={title} />
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <PageFooter>
      <Button title={action} disabled={!onStart} onPress={onStart} />
    </PageFooter>
    <CVProcessingModal visible={scan.isReading} onHidden={scan.ask} />
    <ScanSuccessSheet open={scan.isAsking} onClose={scan.cancel} onConfirm={scan.confirm} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  content: { gap: 20, padding: 16, paddingBottom: 24 },
});

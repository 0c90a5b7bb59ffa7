import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import type { ScreenProps } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { ErrorView } from '#/UIComponents/ErrorView';
import { TabView } from '#/UIComponents/TabView';
import { CoverLetterTab } from './CoverLetterTab';
import { CVManagementHeader } from './CVManagementHeader';
import { CVTab } from './CVTab';
import { useCVProfileFetching } from './useCVProfileFetching';

/** All CVs and cover letters that the platform keeps for the user. */
export function CreateCV({ tabIndex, showBackButton, navigation }: ScreenProps<'CreateCV'>) {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (tabIndex !== 0 && tabIndex !== 1) return;
    setIndex(tabIndex);
    // Or it would count again when the screen is next opened.
    navigation.setParams({ tabIndex: undefined });
  }, [tabIndex, navigation]);

  const { isLoading, hasFailed, retry } = useCVProfileFetching();
  const hasDocuments = useAppSelector(
    ({ userState: { listCVs, listUploadCVs, listCLs } }) => listCVs.length + listUploadCVs.length + listCLs.length > 0,
  );
  return (
    <View style={styles.screen}>
      <CVManagementHeader showBackButton={showBackButton} />
      {isLoading ? (
        <ActivityIndicator color={ColorEnum.main} style={styles.spinner} accessibilityLabel="Đang tải" />
      ) : hasFailed && !hasDocuments ? (
        // Empty lists would tell the user that there are none.
        <ErrorView onRetry={retry} />
      ) : (
        <TabView
          index={index}
          onIndexChange={setIndex}
          tabs={[
            { title: 'CV', element: <CVTab /> },
            { title: 'Cover letter', element: <CoverLetterTab /> },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  spinner: { marginTop: 16 },
});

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

  const { isLoading, lacksCVs, lacksLetters, retry } = useCVProfileFetching();
  const { listCVs, listUploadCVs, listCLs } = useAppSelector(state => state.userState);
  // An empty list would tell the user that there are none.
  const failure = <ErrorView onRetry={retry} />;
  return (
    <View style={styles.screen}>
      <CVManagementHeader showBackButton={showBackButton} />
      {isLoading ? (
        <ActivityIndicator color={ColorEnum.main} style={styles.spinner} accessibilityLabel="Đang tải" />
      ) : (
        <TabView
          index={index}
          onIndexChange={setIndex}
          tabs={[
            { title: 'CV', element: lacksCVs && listCVs.length + listUploadCVs.length === 0 ? failure : <CVTab /> },
            { title: 'Cover letter', element: lacksLetters && listCLs.length === 0 ? failure : <CoverLetterTab /> },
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

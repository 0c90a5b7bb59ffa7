import { StyleSheet, View } from 'react-native';
import { SwitchModeHeader } from '#/features/plyx/components/SwitchModeHeader';
import { ColorEnum } from '#/services/colors';
import { FeatureItem, FeatureRow } from '../../components/FeatureRow';
import { FEATURE_LIST, type Feature, FeatureName } from '../../components/features';

type Props = { onPressFeatureItem: (item: Feature) => void };

export const DiscoveryHeader = ({ onPressFeatureItem }: Props) => (
  <View style={styles.header}>
    <SwitchModeHeader />
    <IntroFeatureBar onPressItem={onPressFeatureItem} />
  </View>
);

const offered: FeatureName[] = [FeatureName.Company, FeatureName.Podcast, FeatureName.Blog, FeatureName.Tool];
const features = FEATURE_LIST.filter(({ name }) => offered.includes(name));

/** The same for every member, whatever the level. */
const IntroFeatureBar = ({ onPressItem }: { onPressItem: (item: Feature) => void }) => (
  <FeatureRow style={styles.bar}>
    {features.map(item => (
      <FeatureItem key={item.name} image={item.image} label={item.label} color={ColorEnum.white} onPress={() => onPressItem(item)} />
    ))}
  </FeatureRow>
);

const styles = StyleSheet.create({
  header: { paddingBottom: 16, backgroundColor: ColorEnum.backgroundPlyx },
  bar: { gap: 16, paddingTop: 6 },
});

import { StyleSheet, View } from 'react-native';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { FeatureItem, FeatureRow } from './FeatureRow';
import { type Feature, featuresFor } from './features';
import { SlideLabelText } from './SlideLabelText';

/** The shortcuts under the search. */
export function IntroFeatureBar({ onPressItem }: { onPressItem: (item: Feature) => void }) {
  const hasAccount = useAppSelector(isSignedIn);
  const level = useAppSelector(state => state.userState.userLevel);
  return (
    <FeatureRow style={styles.bar}>
      {hasAccount && <PlyxEntry />}
      {featuresFor(hasAccount, level).map(item => (
        <FeatureItem key={item.name} image={item.image} label={item.label} onPress={() => onPressItem(item)} />
      ))}
    </FeatureRow>
  );
}

/** Leads members and those who are invited to the Plyx edition. */
function PlyxEntry() {
  const dispatch = useAppDispatch();
  const isMember = useAppSelector(state => state.userSeniorState.isPlyx);
  const isInvited = useAppSelector(state => state.userState.info?.show_register_plyx);
  if (!isMember && !isInvited) return null;
  const open = () => {
    if (!isMember) return dispatch(userSeniorActions.checkRegisterDataPlyx());
    trackingEvent(gaEvents.USER_SWITCH_MODE_PLYX);
    dispatch(userSeniorActions.setProMode({ status: true }));
  };
  return (
    <FeatureItem image={images.homeIntroFeature.plyx} label="Plyx" onPress={open}>
      {isMember ? (
        <View style={styles.badge}>
          <AppText style={styles.badgeText}>Mới</AppText>
        </View>
      ) : (
        <SlideLabelText />
      )}
    </FeatureItem>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10, paddingTop: 4, paddingBottom: 12, backgroundColor: ColorEnum.white },
  badge: {
    position: 'absolute',
    top: -6,
    right: -12,
    paddingHorizontal: 6,
    borderRadius: 10,
    backgroundColor: ColorEnum.semanticRed50,
  },
  badgeText: { fontSize: 12, lineHeight: 18, fontWeight: '600', color: ColorEnum.white },
});

import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppSelector, useGetPlyxStatus } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { BackHeader } from '#/UIComponents/BackHeader';
import { EmptyInvitation } from '#/UIComponents/EmptyInvitation';
import { List } from '#/UIComponents/List';
import { EmployerViewCVItem, EmployerViewCVSkeleton } from './EmployerViewCVItem';
import { useFetchListEmployerViewCV } from './useFetchListEmployerViewCV';

/** The employers who have looked at the user's CV or profile. */
export function EmployerViewCV() {
  const { top } = useSafeAreaInsets();
  const { list, total } = useFetchListEmployerViewCV();
  return (
    <View style={styles.screen}>
      <BackHeader title="Nhà tuyển dụng đã xem hồ sơ" style={{ minHeight: 56 + top, paddingTop: top }} />
      <List
        {...list}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <EmployerViewCVItem item={item} />}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={list.data.length > 0 ? <Count loaded={total} /> : null}
        skeleton={<EmployerViewCVSkeleton />}
        empty={<EmployerViewCVEmpty />}
        footer={<View style={styles.end} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/** The same number as on the account tab, as far as it is known. */
function Count({ loaded }: { loaded: number }) {
  const isPlyx = useGetPlyxStatus();
  const counted = useAppSelector(({ userState, userSeniorState }) =>
    isPlyx ? userSeniorState.profile?.analytic_user_data?.count_viewed_data_cv : userState.findingJobCount.epl_viewed,
  );
  return (
    <AppText style={styles.count}>
      <AppText style={styles.number}>{counted || loaded}</AppText> nhà tuyển dụng
    </AppText>
  );
}

function EmployerViewCVEmpty() {
  const isPlyx = useGetPlyxStatus();
  return (
    <EmptyInvitation
      title="Chưa có nhà tuyển dụng nào xem hồ sơ của bạn"
      text="Cập nhật hồ sơ để thu hút nhà tuyển dụng"
      action="Cập nhật hồ sơ"
      onPress={() => (isPlyx ? Actions.UpdateProfile() : Actions.CreateCV({ showBackButton: true }))}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  list: { gap: 16, padding: 16, paddingBottom: 0 },
  count: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  number: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
  end: { height: 48 },
});

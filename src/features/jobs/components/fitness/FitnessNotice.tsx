import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { missingData } from '../../fitness';
import type { JobFitnessAnalysis } from '../../model';
import { signInAndReturn } from '../../screens/JobDetail/signInAndReturn';
import { EdgeBox, EdgeBoxLink } from '../analysis/EdgeBox';

const unknown = 'Mimzo AI chưa thể đưa ra đánh giá vì';
const toUpdate = [
  { title: 'Cài đặt gợi ý việc làm', open: () => Actions.Account() },
  { title: 'Cập nhật CV', open: () => Actions.CreateCV() },
  { title: 'Cập nhật profile của bạn', open: () => Actions.ProfileOnline() },
];

/** Why there is no analysis, and what the user can do about it. */
export function FitnessNotice({ signedIn, analysis }: { signedIn: boolean; analysis?: JobFitnessAnalysis }) {
  const { isOfJob, ofUser } = missingData(analysis);
  if (signedIn && !isOfJob && ofUser.length === 0) return null;
  return (
    <View style={styles.place}>
      <EdgeBox tone="warning" icon="triangleExclamationRounded">
        {!signedIn && (
          <>
            <AppText style={styles.text}>
              {unknown} chưa có đủ hiểu biết về năng lực của bạn. Vui lòng Đăng nhập để giúp mình hiểu thêm và đánh giá giúp bạn nhé.
            </AppText>
            <EdgeBoxLink title="Đăng nhập ngay" onPress={() => signInAndReturn()} />
          </>
        )}
        {signedIn && isOfJob && <AppText style={styles.text}>{unknown} chưa thể trích xuất đầy đủ dữ liệu từ công việc này.</AppText>}
        {signedIn && !isOfJob && <UserData names={ofUser} />}
      </EdgeBox>
    </View>
  );
}

const UserData = ({ names }: { names: string[] }) => (
  <>
    <AppText style={styles.text}>
      {unknown} chưa có đủ hiểu biết về <AppText style={styles.names}>{names.join(', ')}</AppText> của bạn.
    </AppText>
    <AppText style={styles.text}>Vui lòng cập nhật các thông tin này trong</AppText>
    {toUpdate.map(({ title, open }) => (
      <Touchable key={title} hitSlop={2} onPress={open} style={styles.row}>
        <AppText style={styles.rowText}>{title}</AppText>
        <SvgIcon name="arrowRight" size={16} color={ColorEnum.gray500} />
      </Touchable>
    ))}
    <AppText style={styles.text}>Lưu ý: Mimzo AI có thể cần 1 - 2 giờ để xử lý các dữ liệu mới từ bạn.</AppText>
  </>
);

const text = { fontSize: 14, lineHeight: 20, fontWeight: '400' } as const;
const styles = StyleSheet.create({
  place: { paddingHorizontal: 16, paddingTop: 16 },
  text,
  names: { ...text, fontWeight: '600' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    marginVertical: 2,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  rowText: { flex: 1, fontSize: 14, lineHeight: 20 },
});

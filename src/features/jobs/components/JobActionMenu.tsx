import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Sheet } from '#/UIComponents/Sheet';
import { Touchable } from '#/UIComponents/Touchable';

type JobActionMenuProps = { open: boolean; onClose: () => void; onPressShareJob: () => void; onPressReportJob: () => void };

/** The owner closes it where an entry leads away. */
export const JobActionMenu = ({ open, onClose, onPressShareJob, onPressReportJob }: JobActionMenuProps) => (
  <Sheet open={open} onClose={onClose} title="Thao tác" contentStyle={styles.entries}>
    <Entry icon="arrowShare" title="Chia sẻ việc làm" onPress={onPressShareJob} />
    <View style={styles.line} />
    <Entry icon="flag" title="Báo cáo tin tuyển dụng" onPress={onPressReportJob} />
  </Sheet>
);

const Entry = ({ icon, title, onPress }: { icon: IconName; title: string; onPress: () => void }) => (
  <Touchable hitSlop={0} onPress={onPress} style={styles.entry}>
    <SvgIcon name={icon} size={24} color={ColorEnum.gray700} />
    <AppText style={styles.title}>{title}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  entries: { paddingTop: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  title: { flex: 1, fontSize: 15, lineHeight: 22 },
  line: { height: 1, backgroundColor: ColorEnum.neutral10 },
});

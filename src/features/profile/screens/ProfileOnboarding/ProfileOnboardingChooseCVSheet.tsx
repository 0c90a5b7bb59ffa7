import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Dialog } from '#/UIComponents/Dialog';
import { Touchable } from '#/UIComponents/Touchable';

type CV = { id: number | string; name: string };
type ProfileOnboardingChooseCVSheetProps = { open: boolean; listCVs: CV[]; onChoose: (id: CV['id']) => void; onClose: () => void };

export const ProfileOnboardingChooseCVSheet = ({ open, listCVs, onChoose, onClose }: ProfileOnboardingChooseCVSheetProps) => (
  <Dialog open={open} onClose={onClose} label="Chọn CV" closeButton contentStyle={styles.content}>
    <AppText role="heading" style={styles.title}>
      Chọn CV
    </AppText>
    {listCVs.map(({ id, name }) => (
      <Touchable
        key={id}
        hitSlop={0}
        onPress={() => {
          onClose();
          onChoose(id);
        }}
        style={styles.row}
      >
        <AppText style={styles.name}>{name}</AppText>
      </Touchable>
    ))}
  </Dialog>
);

const styles = StyleSheet.create({
  content: { padding: 0, paddingBottom: 8 },
  title: { paddingVertical: 16, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  row: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
  },
  name: { fontSize: 14, lineHeight: 22 },
});

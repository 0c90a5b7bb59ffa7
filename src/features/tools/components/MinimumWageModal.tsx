import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Sheet } from '#/UIComponents/Sheet';
import { areas } from '../content/minimumWages';

type MinimumWageModalProps = {
  show: boolean;
  onClose: () => void;
  /** One line per region */
  minimumSalary?: readonly string[];
  /** From when they apply */
  startDate: string;
};

/** The lowest wages by region, and the places of each region. */
export function MinimumWageModal({ show, onClose, minimumSalary, startDate }: MinimumWageModalProps) {
  return (
    <Sheet
      open={show}
      onClose={onClose}
      closable={false}
      label="Mức lương tối thiểu vùng"
      header={
        <View style={styles.head}>
          <AppText style={styles.title} role="heading">
            Mức lương tối thiểu vùng
          </AppText>
          <CloseButton onPress={onClose} />
        </View>
      }
      contentStyle={styles.content}
    >
      <View>
        {minimumSalary?.map(line => (
          <AppText key={line} style={styles.text}>
            {line}
          </AppText>
        ))}
      </View>
      <AppText style={styles.note}>
        <AppText style={styles.star}>(*) </AppText>
        Áp dụng mức lương tối thiểu vùng mới nhất có hiệu lực từ ngày {startDate}
      </AppText>
      {areas.map(({ title, places }) => (
        <View key={title} style={styles.area}>
          <AppText style={styles.areaTitle}>{title}</AppText>
          {places && <AppText style={styles.text}>{places}</AppText>}
        </View>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral20,
  },
  title: { flex: 1, paddingLeft: 32, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '700', color: ColorEnum.main },
  content: { gap: 12 },
  text: { fontSize: 14, lineHeight: 24, fontWeight: '400' },
  note: { fontSize: 13, lineHeight: 20, fontWeight: '400', fontStyle: 'italic', color: ColorEnum.gray500 },
  star: { fontSize: 13, color: ColorEnum.red500 },
  area: { gap: 4 },
  areaTitle: { fontSize: 14, lineHeight: 22, fontWeight: '700', color: ColorEnum.main },
});

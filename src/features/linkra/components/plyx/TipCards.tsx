import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum, GradientEnum } from '#/services/colors';
import { CARD_SHADOW } from '#/services/configs';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

type Hidden = { onHide: () => void };

export const TipsCard = ({ onHide }: Hidden) => (
  <Card title="3 Tips trao đổi với nhà tuyển dụng" onHide={onHide}>
    {tips.map((tip, index) => (
      <View key={tip} style={styles.tip}>
        <LinearGradient colors={GradientEnum.lightGreen} style={styles.number}>
          <AppText style={styles.numberText} maxFontSizeMultiplier={1.3}>
            {index + 1}
          </AppText>
        </LinearGradient>
        <AppText style={styles.text}>{tip}</AppText>
      </View>
    ))}
  </Card>
);

const tips = [
  'Luôn thể hiện sự tôn trọng và lịch sự khi trao đổi với NTD.',
  'Trung thực thông tin về bản thân, kỹ năng và kinh nghiệm.',
  'NTD có thể tặng bạn huy hiệu nếu bạn thể hiện mình là một ứng viên chất lượng. Ứng viên có nhiều huy hiệu sẽ được NTD quan tâm nhiều hơn.',
];

export const ProBenefitCard = ({ onHide, canGiveMedal }: Hidden & { canGiveMedal: boolean }) => (
  <Card title="Đặc quyền dành riêng cho ứng viên Pro" onHide={onHide}>
    <AppText style={styles.text}>
      Nếu NTD chất lượng, hỗ trợ bạn tốt, hãy gửi tặng huy hiệu cho NTD.{' '}
      {canGiveMedal && (
        <AppText role="link" style={styles.link} onPress={() => utilities.showModalGiveMedal()}>
          Tặng huy hiệu
        </AppText>
      )}
    </AppText>
  </Card>
);

const Card = ({ title, onHide, children }: Hidden & { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <View style={styles.bar}>
      <AppText style={styles.title}>{title}</AppText>
      <Touchable onPress={onHide} aria-label="Đóng">
        <SvgIcon name="close" size={16} color={ColorEnum.gray600} />
      </Touchable>
    </View>
    <View style={styles.content}>{children}</View>
    <Touchable onPress={onHide} hitSlop={0} style={styles.button}>
      <AppText style={styles.buttonText}>Tôi đã hiểu</AppText>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: { marginVertical: 12, borderRadius: 8, backgroundColor: ColorEnum.white, ...CARD_SHADOW },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: ColorEnum.accentPrimary20,
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 12 },
  tip: { flexDirection: 'row', gap: 12 },
  number: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12 },
  numberText: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.white },
  text: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '400' },
  link: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
  button: { height: 56, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});

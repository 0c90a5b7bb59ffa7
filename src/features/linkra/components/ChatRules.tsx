import { type ReactNode, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { useAppDispatch } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Cover } from '#/UIComponents/Cover';
import { AnimatedCheckBox } from '#/UIComponents/Form/AnimatedCheckBox';
import { Icon } from '#/UIComponents/IconFont';
import { RoundButton } from '#/UIComponents/RoundButton';
import { Touchable } from '#/UIComponents/Touchable';
import { type Rule, rules } from '../rules';
import { chatActions } from '../state/chatState';

/** Stands in place of the conversations until the user has accepted the rules. */
export const ChatTermsConsent = () => (
  <View style={configs.commonStyles.screenContainer}>
    <Header />
    <Consent />
  </View>
);

/** The same over a conversation; `onCancel` leaves it. */
export const ChatRulesModal = ({ visible, onCancel }: { visible: boolean; onCancel: () => void }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Cover open={visible} onClose={onCancel} label="Quy định sử dụng tính năng" style={[styles.page, { paddingBottom: bottom }]}>
      <Header>
        <Touchable onPress={onCancel} aria-label="Quay lại">
          <Icon name="icon-back" size={32} color={configs.headerTextColor} />
        </Touchable>
      </Header>
      <Consent />
    </Cover>
  );
};

const Header = ({ children }: { children?: ReactNode }) => (
  <View style={styles.header}>
    {children}
    <Image source={images.logoLinkra} style={styles.logo} resizeMode="contain" alt="Linkra" />
    <Image source={images.linkraMascot3} style={styles.mascot} resizeMode="contain" />
  </View>
);

function Consent() {
  const dispatch = useAppDispatch();
  const [isTicked, setTicked] = useState(false);
  return (
    <>
      <ScrollView style={styles.fill} contentContainerStyle={styles.rules}>
        <AppText style={styles.heading} role="heading">
          Quy định sử dụng tính năng
        </AppText>
        {rules.map(rule => (
          <RuleItem key={rule.title} item={rule} />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <AnimatedCheckBox
          text="Tôi đồng ý với tất cả các quy định và hoàn toàn chịu trách nhiệm nếu vi phạm"
          isChecked={isTicked}
          onPress={() => setTicked(!isTicked)}
        />
        <RoundButton
          title="Gửi"
          disabled={!isTicked}
          onPress={() => dispatch(chatActions.agreeTerm())}
          backgroundColor={ColorEnum.main}
          textColor={isTicked ? ColorEnum.white : ColorEnum.gray500}
          style={[styles.button, !isTicked && styles.waiting]}
        />
      </View>
    </>
  );
}

export const RuleItem = ({ item }: { item: Rule }) => (
  <View style={styles.rule}>
    <AppText style={styles.title}>{item.title}</AppText>
    <AppText style={styles.detail}>{item.detail}</AppText>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { backgroundColor: ColorEnum.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  logo: { width: 110, height: 30 },
  mascot: { width: 75, height: 60, marginLeft: 'auto' },
  rules: { gap: 16, padding: 16 },
  heading: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  rule: { gap: 4 },
  title: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  detail: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  footer: { gap: 12, padding: 16, borderTopWidth: 1, borderTopColor: ColorEnum.neutral10 },
  button: { width: '100%' },
  waiting: { backgroundColor: ColorEnum.gray50 },
});

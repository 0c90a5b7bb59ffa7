import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

type TabBarProps = {
  data: readonly { title: string }[];
  style?: StyleProp<ViewStyle>;
  /** Also called for the tab that is open already. */
  onChangeTab?: (index: number) => void;
};

export function TabBar({ data, style, onChangeTab }: TabBarProps) {
  const [active, setActive] = useState(0);
  return (
    <View style={[styles.bar, style]} role="tablist">
      {data.map(({ title }, index) => (
        <Touchable
          key={title}
          role="tab"
          aria-selected={index === active}
          hitSlop={{ top: 4, bottom: 4 }}
          onPress={() => {
            setActive(index);
            onChangeTab?.(index);
          }}
          style={[styles.tab, index === active && styles.activeTab]}
        >
          <AppText style={[styles.title, index === active && styles.activeTitle]}>{title}</AppText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...configs.commonStyles.boxShadow,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(16),
    backgroundColor: ColorEnum.white,
  },
  tab: {
    width: moderateScale(101),
    minHeight: verticalScale(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: ColorEnum.transparent,
  },
  activeTab: { borderBottomColor: ColorEnum.main },
  title: { fontSize: moderateScale(14), lineHeight: moderateScale(20), fontWeight: '500', color: ColorEnum.gray500 },
  activeTitle: { fontWeight: '600', color: ColorEnum.main },
});

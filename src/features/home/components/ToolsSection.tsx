import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { navigate, type RouteName } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';

import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type Tool = { icon: 'salary' | 'tax' | 'bhtn'; title: string; screenName: Extract<RouteName, 'CalculateTaxIntro'> };

export const TOOL_LIST: readonly Tool[] = [{ icon: 'salary', title: 'Công cụ tính lương Gross - Net', screenName: 'CalculateTaxIntro' }];

/** The career tools, one below the other. */
export const ToolsSection = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>
    {TOOL_LIST.map(({ icon, title, screenName }, index) => (
      <ToolRow
        key={title}
        iconName={icon}
        title={title}
        screenName={screenName}
        style={index < TOOL_LIST.length - 1 ? styles.divided : undefined}
      />
    ))}
  </View>
);

type RowProps = { iconName: Tool['icon']; title: string; screenName: Tool['screenName']; style?: StyleProp<ViewStyle> };

export const ToolRow = ({ iconName, title, screenName, style }: RowProps) => (
  <Touchable role="link" hitSlop={0} onPress={() => navigate(screenName)} style={[styles.row, style]}>
    <Image source={images.tools[iconName]} style={styles.picture} />
    <AppText style={styles.title}>{title}</AppText>
    <VectorIcon kind="regular" name="chevron-right" size={14} color={ColorEnum.gray400} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...configs.commonStyles.boxShadow, marginHorizontal: 16, borderRadius: 12, backgroundColor: ColorEnum.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, padding: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: ColorEnum.gray10 },
  picture: { width: 40, height: 40 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
});

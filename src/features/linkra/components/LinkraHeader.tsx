import { Image, StyleSheet, View } from 'react-native';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Glyph } from '#/UIComponents/Glyph';
import { Touchable } from '#/UIComponents/Touchable';

/** The bar of the chat's tab: its logo, with a glyph or a text on either side. */
export const LinkraHeader = ({
  leftTitle,
  leftIcon = 'icon-back',
  iconLeftClassName,
  iconSize = 35,
  iconColor = configs.headerTextColor,
  onLeftButtonPress = () => Actions.pop(),
  rightIcon,
  rightIconSize = 35,
  iconRightClassName,
  rightTitle,
  onRightButtonPress,
}: LinkraHeaderProps) => (
  <View style={configs.commonStyles.header}>
    <Touchable onPress={onLeftButtonPress} aria-label={leftTitle ?? 'Quay lại'} style={[styles.side, styles.left]}>
      {leftTitle ? <AppText>{leftTitle}</AppText> : <Glyph set={iconLeftClassName} name={leftIcon} size={iconSize} color={iconColor} />}
    </Touchable>
    <View style={styles.middle}>
      <Image source={images.logoLinkra} style={styles.logo} resizeMode="contain" alt="Linkra" />
    </View>
    {rightIcon || rightTitle ? (
      <Touchable onPress={onRightButtonPress} aria-label={rightTitle ?? rightIcon} style={[styles.side, styles.right]}>
        {rightIcon ? (
          <Glyph set={iconRightClassName} name={rightIcon} size={rightIconSize} color={iconColor} />
        ) : (
          <AppText>{rightTitle}</AppText>
        )}
      </Touchable>
    ) : (
      <View style={styles.side} />
    )}
  </View>
);
type LinkraHeaderProps = {
  leftTitle?: string;
  leftIcon?: string;
  /** "Icon" (the app's own font), "MDIcon", "SimpleLineIcons" or "IonIcon" */
  iconLeftClassName?: string;
  iconSize?: number;
  iconColor?: string;
  onLeftButtonPress?: () => void;
  rightIcon?: string;
  rightIconSize?: number;
  iconRightClassName?: string;
  rightTitle?: string;
  onRightButtonPress?: () => void;
};

const styles = StyleSheet.create({
  side: { width: 50 },
  left: { marginLeft: -5, marginRight: 5 },
  right: { alignItems: 'flex-end' },
  middle: { flex: 1, alignItems: 'center' },
  logo: { width: 110, height: 30 },
});

import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

export function BoxCopllasable({ title, collapsed = true, children }: { title: string; collapsed?: boolean; children: ReactNode }) {
  const [isOpen, setOpen] = useState(!collapsed);
  return (
    <View style={[styles.box, isOpen && styles.open]}>
      <View style={styles.header}>
        <AppText style={styles.title} role="heading">
          {title}
        </AppText>
        <Touchable aria-label={title} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.button}>
          <Animated.View
            style={{
              transform: [{ rotate: isOpen ? '-180deg' : '0deg' }],
              transitionProperty: 'transform',
              transitionDuration: 200,
              transitionTimingFunction: 'linear',
            }}
          >
            <SvgIcon name="arrowDown" size={16} color={ColorEnum.white} />
          </Animated.View>
        </Touchable>
      </View>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, borderBottomWidth: 1, borderBottomColor: '#FFFFFF1A' },
  open: { paddingBottom: 16 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600', color: ColorEnum.white },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#FFFFFF40',
  },
});

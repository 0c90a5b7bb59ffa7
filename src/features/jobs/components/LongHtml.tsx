import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { JobHtmlContent } from './JobHtmlContent';

type LongHtmlProps = {
  content?: string;
  /** The most that shows at first. */
  highest: number;
  /** It can be cut short again. */
  closable?: boolean;
};

/** Cut short until the user asks for all of it. */
export function LongHtml({ content, highest, closable }: LongHtmlProps) {
  const [isOverflowing, setOverflowing] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  const isCut = isOverflowing && !isExpanded;
  return (
    <>
      <View style={isCut && { height: highest, overflow: 'hidden' }}>
        <View onLayout={({ nativeEvent }) => nativeEvent.layout.height > highest && setOverflowing(true)}>
          <JobHtmlContent content={content} />
        </View>
        {isCut && <LinearGradient colors={['#FFFFFF00', ColorEnum.white]} style={styles.fade} pointerEvents="none" />}
      </View>
      {(isCut || (isOverflowing && closable)) && (
        <Touchable onPress={() => setExpanded(!isExpanded)} style={styles.more}>
          <AppText style={styles.moreText}>{isExpanded ? 'Rút gọn' : 'Xem thêm'}</AppText>
          <VectorIcon kind="regular" name={isExpanded ? 'chevron-up' : 'chevron-down'} size={14} color={ColorEnum.main} />
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 42 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, paddingVertical: 4 },
  moreText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});

import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { keepFocus } from './keepFocus';
import type { TextAction } from './RichTextEditor';

const tools = [
  { action: 'bold', icon: 'bold', label: 'Đậm' },
  { action: 'italic', icon: 'italic', label: 'Nghiêng' },
  { action: 'underline', icon: 'underline', label: 'Gạch chân' },
  { action: 'justifyLeft', icon: 'align-left', label: 'Căn trái' },
  { action: 'justifyCenter', icon: 'align-center', label: 'Căn giữa' },
  { action: 'justifyRight', icon: 'align-right', label: 'Căn phải' },
  { action: 'justifyFull', icon: 'align-justify', label: 'Căn đều' },
  { action: 'insertUnorderedList', icon: 'list', label: 'Danh sách' },
  { action: 'insertOrderedList', icon: 'list-ol', label: 'Danh sách đánh số' },
] as const;

/** The actions of a rich-text editor, in one row at every width. */
export const RichTextToolbar = ({ active, onAct }: { active: TextAction[]; onAct: (action: TextAction) => void }) => (
  <View {...keepFocus} role="toolbar" style={styles.bar}>
    {tools.map(({ action, icon, label }) => (
      <Touchable
        key={action}
        aria-label={label}
        aria-pressed={active.includes(action)}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => onAct(action)}
        style={[styles.tool, active.includes(action) && styles.active]}
      >
        <VectorIcon kind="regular" name={icon} size={16} color={active.includes(action) ? ColorEnum.main : ColorEnum.gray700} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  tool: { flex: 1, maxWidth: 40, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  active: { backgroundColor: ColorEnum.green200 },
});

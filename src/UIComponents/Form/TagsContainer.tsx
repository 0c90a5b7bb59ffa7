import { Children, type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Touchable } from '../Touchable';
import { VectorIcon } from '../VectorIcon';
import { FieldContext, hintOf } from './fieldContext';
import { fieldStyles } from './fieldStyles';
import { PickerField } from './PickerField';

export type TagsContainerProps = {
  placeholder?: string;
  invalid?: boolean;
  showDropdownIcon?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** The chips, usually `Tag`s */
  children?: ReactNode;
};

/** A field that holds chips. A press beside them opens the owner's picker. */
export function TagsContainer({ placeholder, invalid, showDropdownIcon, onPress, style, children }: TagsContainerProps) {
  const field = use(FieldContext);
  if (Children.toArray(children).length === 0) {
    return (
      <PickerField
        placeholder={placeholder}
        invalid={invalid}
        icon={showDropdownIcon ? 'chevron-down' : undefined}
        onPress={onPress}
        style={style}
      />
    );
  }
  return (
    <Touchable
      // Screen readers reach the chips one by one and open the picker with the arrow.
      role="none"
      accessible={false}
      tabIndex={-1}
      hitSlop={2}
      onPress={onPress}
      style={[fieldStyles.box, styles.container, invalid && fieldStyles.invalid, style]}
    >
      <View style={styles.chips}>{children}</View>
      {showDropdownIcon && (
        <Touchable
          onPress={onPress}
          aria-label={[field.label, placeholder].filter(Boolean).join(', ')}
          accessibilityHint={hintOf(field)}
          style={styles.arrow}
        >
          <VectorIcon kind="regular" name="chevron-down" size={14} color={ColorEnum.neutral40} />
        </Touchable>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8, paddingVertical: 8 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  arrow: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});

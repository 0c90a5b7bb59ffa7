import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { Input, untilScreenRests } from '#/UIComponents/Form/Input';
import { SvgIcon } from '#/UIComponents/Icon';
import { Icon } from '#/UIComponents/IconFont';
import { Touchable } from '#/UIComponents/Touchable';
import { jobActions } from '../../state/jobState';

type MapSearchHeaderProps = {
  onPressBack?: () => void;
  autoFocus?: boolean;
  onFocus: () => void;
  onBlur: () => void;
  onSubmit: () => void;
};

/** The keyword of the map. What fits it is offered below while the user types. */
export function MapSearchHeader({ onPressBack = () => Actions.pop(), autoFocus, onFocus, onBlur, onSubmit }: MapSearchHeaderProps) {
  const dispatch = useAppDispatch();
  const input = useRef<TextInput>(null);
  const keyword = useAppSelector(state => state.jobState.keyword) ?? '';
  const keywords = useAppSelector(state => state.systemState.systemConfigs.suggest_keywords);

  // The loader of the search takes the keyboard away; the next keyword is typed after it.
  const isCleared = useRef(false);
  const isSearching = useAppSelector(state => state.jobState.isLoadingSearch);
  const isFree = useIsFocused() && !isSearching;
  useEffect(() => {
    if (!isFree || !isCleared.current) return;
    const timer = setTimeout(() => {
      isCleared.current = false;
      input.current?.focus();
    }, untilScreenRests);
    return () => clearTimeout(timer);
  }, [isFree]);

  const type = (text: string) => {
    dispatch(jobActions.userTypeKeyword({ keyword: text }));
    dispatch(jobActions.setSuggestedKeywords({ suggestedKeywords: text.trim() ? fitting(keywords, text) : [] }));
  };
  const clear = () => {
    dispatch(jobActions.userTypeKeyword({ keyword: '' }));
    dispatch(jobActions.clearSuggestedKeywords());
    dispatch(jobActions.searchJobs({ keyword: '' }));
    isCleared.current = true;
  };
  const openFilters = () => {
    Keyboard.dismiss();
    Actions.AdvancedSearch();
  };
  return (
    <View style={styles.bar}>
      <Touchable aria-label="Quay lại" onPress={onPressBack}>
        <Icon name="icon-back" size={26} color={ColorEnum.gray700} />
      </Touchable>
      <View style={styles.box}>
        <SvgIcon name="search" size={18} color={ColorEnum.gray400} />
        <Input
          ref={input}
          autoFocus={autoFocus}
          autoCorrect={false}
          placeholder="Nhập vào từ khoá"
          enterKeyHint="search"
          returnKeyType="search"
          value={keyword}
          onChangeText={type}
          onFocus={onFocus}
          onBlur={onBlur}
          onSubmitEditing={onSubmit}
          style={styles.input}
        />
        {keyword.trim() !== '' && (
          <Touchable aria-label="Xóa từ khoá" onPress={clear}>
            <SvgIcon name="circleClose" size={20} color={ColorEnum.gray400} />
          </Touchable>
        )}
      </View>
      <Touchable aria-label="Bộ lọc" onPress={openFilters}>
        <Icon name="icon-filter" size={24} color={ColorEnum.gray700} />
      </Touchable>
    </View>
  );
}

/** Found with and without accents: the texts to compare with have none. */
function fitting(keywords: Record<string, string> = {}, text: string) {
  const typed = utilities.changeAlias(text);
  return Object.entries(keywords).flatMap(([displayText, value]) => (value.includes(typed) ? [{ displayText, value }] : []));
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 12 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 38,
    paddingHorizontal: 12,
    borderRadius: 19,
    backgroundColor: ColorEnum.neutral10,
  },
  input: { flex: 1, minWidth: 0, paddingVertical: 6, fontSize: 15 },
});

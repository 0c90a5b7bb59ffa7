import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Input } from '#/UIComponents/Form/Input';
import { SvgIcon } from '#/UIComponents/Icon';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { KeywordSuggestionList, PopularKeywordList, RecentSearchList } from '../components/search/keywordLists';
import { useTyping } from '../components/search/useTyping';

const searches = ['SearchScreen', 'FeaturedJobSearchScreen', 'AttractiveJobSearchScreen'] as const;

/** Where a search begins. The screen that it opens does the searching. */
export function KeywordSearchScreen({ keyword: given, to, filters }: ScreenProps<'KeywordSearchScreen'>) {
  const target = searches.find(name => name === to) ?? 'SearchScreen';
  const hasRecent = useAppSelector(state => state.userState.recentSearchs.length > 0);
  const start = typeof given === 'string' ? given : '';
  const [text, setText] = useState(start);
  useEffect(() => setText(start), [start]);

  const open = (keyword: string) => {
    Actions.push(target, { keyword });
    setText('');
  };
  return (
    <View style={styles.screen}>
      <KeywordBox text={text} onChange={setText} onSubmit={() => open(text)} />
      <KeyboardScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {text ? (
          <KeywordSuggestionList keyword={text} onSelect={open} />
        ) : hasRecent && target === 'SearchScreen' ? (
          <RecentSearchList filters={filters} onSelect={open} />
        ) : (
          <PopularKeywordList onSelect={open} />
        )}
      </KeyboardScrollView>
    </View>
  );
}

function KeywordBox({ text, onChange, onSubmit }: KeywordBoxProps) {
  const input = useRef<TextInput>(null);
  const { isTyping, ...typing } = useTyping();
  const clear = () => {
    onChange('');
    input.current?.focus();
  };
  return (
    <View style={styles.header}>
      <Touchable aria-label="Quay lại" onPress={() => Actions.pop()}>
        <VectorIcon kind="light" name="arrow-left" size={22} color={ColorEnum.gray700} />
      </Touchable>
      <View style={[styles.box, isTyping && styles.focused]}>
        <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
        <View style={styles.field}>
          <Input
            ref={input}
            {...typing}
            autoFocus
            autoCorrect={false}
            aria-label={hint}
            returnKeyType="go"
            value={text}
            onChangeText={onChange}
            onSubmitEditing={onSubmit}
            style={styles.input}
          />
          {text === '' && (
            <View pointerEvents="none" aria-hidden style={styles.hintPlace}>
              <AppText numberOfLines={1} style={styles.hint}>
                {hint}
              </AppText>
            </View>
          )}
        </View>
        {isTyping && text !== '' && (
          <Touchable aria-label="Xóa từ khóa" hitSlop={8} onPress={clear}>
            <SvgIcon name="circleClose" size={20} color={ColorEnum.gray400} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/** Too long for most phones. Unlike an input's own hint it ends in dots everywhere. */
const hint = 'Địa điểm - Công ty - Vị trí - Ngành nghề...';

type KeywordBoxProps = { text: string; onChange: (text: string) => void; onSubmit: () => void };

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: configs.statusBarHeight, backgroundColor: ColorEnum.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: ColorEnum.main,
  },
  focused: { borderColor: ColorEnum.accentPrimary60 },
  field: { flex: 1 },
  input: { minWidth: 0, paddingVertical: 6, fontSize: 15 },
  hintPlace: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  hint: { fontSize: 14, fontWeight: '400', color: ColorEnum.gray400 },
  content: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
});

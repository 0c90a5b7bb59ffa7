import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { NavBar } from '#/UIComponents/NavBar';
import { Touchable } from '#/UIComponents/Touchable';
import type { ReviewableCompany } from '../model';
import { companyActions } from '../state/companyState';

/** The companies that the user was invited to review. Without any left it closes, once it is in front. */
export function ReviewableCompanies(_: ScreenProps<'ReviewableCompanies'>) {
  const companies = useAppSelector(state => state.companyState.reviewableCompanies);
  const isDone = useIsFocused() && companies.length === 0;
  useEffect(() => {
    if (isDone) Actions.pop();
  }, [isDone]);
  return (
    <View style={styles.screen}>
      <NavBar title="Nhận xét công ty" />
      <FlatList
        data={companies}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Invitation company={item} />}
        ItemSeparatorComponent={Line}
      />
    </View>
  );
}

function Invitation({ company: { id, name } }: { company: ReviewableCompany }) {
  const dispatch = useAppDispatch();
  const review = () => Actions.ReviewCompany({ id: id ?? '', name });
  return (
    <View style={styles.row}>
      <Touchable role="link" hitSlop={0} onPress={review}>
        <AppText style={styles.name}>Công ty {name}</AppText>
      </Touchable>
      <View style={styles.buttons}>
        <Button
          title="Bỏ qua"
          kind="outline"
          size="medium"
          onPress={() => dispatch(companyActions.removeReviewable({ companyName: name }))}
          style={[styles.button, styles.skip]}
          textStyle={styles.skipText}
        />
        <Button title="Đánh giá" kind="outline" size="medium" onPress={review} style={styles.button} />
      </View>
    </View>
  );
}

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  row: { gap: 16, padding: 16 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  skip: { borderColor: ColorEnum.gray200 },
  skipText: { color: ColorEnum.gray600 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: ColorEnum.gray50 },
});

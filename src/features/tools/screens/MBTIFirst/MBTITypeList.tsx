import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { mbtiTypes } from '../../content/mbtiTypes';

export const MBTITypeList = () => (
  <View>
    {mbtiTypes.map(({ mbti, name, mbtiDescription }, index) => {
      const code = mbti.toUpperCase();
      return (
        <Touchable
          key={mbti}
          hitSlop={0}
          onPress={() => Actions.MBTIDetail({ mbti, isShowIntro: true, title: code })}
          style={[styles.row, index % 2 === 1 && styles.mirrored]}
        >
          <Image source={images.mbti[mbti]} style={styles.picture} resizeMode="contain" />
          <View style={styles.texts}>
            <AppText style={styles.title}>{`${code} - ${name}`}</AppText>
            <AppText style={styles.description} numberOfLines={3}>
              {mbtiDescription}
            </AppText>
          </View>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral20,
  },
  mirrored: { flexDirection: 'row-reverse' },
  picture: { width: 70, height: 70 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  description: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
});

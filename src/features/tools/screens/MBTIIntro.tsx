import { useEffect } from 'react';
import { Image, type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { ScreenHeader } from '#/UIComponents/ScreenHeader';
import { Touchable } from '#/UIComponents/Touchable';
import { useOwnType } from '../useOwnType';

/** The menu of the personality test. */
export function MBTIIntro() {
  const { ownType, openOwnType } = useOwnType();
  useEffect(() => trackingEvent(gaEvents.MBTI_VIEW), []);
  return (
    <View style={configs.commonStyles.screenContainer}>
      <ScreenHeader title="Trắc nghiệm MBTI" />
      <ScrollView contentContainerStyle={styles.list}>
        <Entry
          picture={images.mbti2}
          title="Giới thiệu MBTI"
          description="Tìm hiểu 16 nhóm tính cách MBTI, giới thiệu và các lưu ý khi làm trắc nghiệm MBTI"
          onPress={() => Actions.MBTIFirst()}
        />
        <Entry
          picture={ownType ? images.mbti[ownType.mbti] : images.mbti2}
          title="Khám phá tính cách MBTI của bạn"
          description="Xem lại nhóm tính cách của bạn và làm bài trắc nghiệm MBTI"
          onPress={openOwnType}
        />
      </ScrollView>
    </View>
  );
}

type EntryProps = { picture: ImageRequireSource; title: string; description: string; onPress: () => void };

const Entry = ({ picture, title, description, onPress }: EntryProps) => (
  <Touchable onPress={onPress} hitSlop={0} style={styles.entry}>
    <Image source={picture} style={styles.picture} resizeMode="contain" />
    <View style={styles.texts}>
      <AppText style={styles.title}>{title}</AppText>
      <AppText style={styles.description} numberOfLines={3}>
        {description}
      </AppText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 8 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  picture: { width: 70, height: 70 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  description: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
});

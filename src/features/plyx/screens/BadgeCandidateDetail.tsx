import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions, type ScreenProps } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { BadgePage, Captured, useSharedPicture } from '../components/badges/BadgePage';
import { BadgePicture } from '../components/badges/BadgePicture';
import { isBadgeKind, ProfessionalProfileBadgeCandidateMap, ProfessionalProfileBadgeTypeEnum } from '../components/badges/badgeKinds';

/** One kind of badge, and how many employers gave it. */
export function BadgeCandidateDetail({ type, quantity = 0 }: ScreenProps<'BadgeCandidateDetail'>) {
  const { view, share } = useSharedPicture();
  const kind = isBadgeKind(type) ? type : ProfessionalProfileBadgeTypeEnum.PROFESSIONAL;
  const card = (
    <View style={styles.card}>
      <BadgePicture type={kind} width={216.436} height={242.497} side={168} />
      <AppText style={styles.title} role="heading">
        {ProfessionalProfileBadgeCandidateMap[kind].title}
      </AppText>
      <AppText style={styles.text}>
        Bạn nhận được huy hiệu này từ <AppText style={[styles.text, styles.strong]}>{quantity} Nhà tuyển dụng.</AppText>
      </AppText>
    </View>
  );
  return (
    <BadgePage
      picture={
        <Captured ref={view} width={300} height={400}>
          {card}
        </Captured>
      }
      buttons={
        <>
          <Button title="Chia sẻ" icon="share" onPress={share} />
          <Button title="Đóng" kind="onDark" onPress={() => Actions.pop()} />
        </>
      }
    >
      <View style={styles.space} />
      {card}
    </BadgePage>
  );
}

const styles = StyleSheet.create({
  space: { height: 60 },
  card: { width: 240, alignItems: 'center' },
  title: { marginTop: 20, textAlign: 'center', fontSize: 24, lineHeight: 32, fontWeight: '600', color: ColorEnum.white },
  text: { marginTop: 8, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '400', color: ColorEnum.white },
  strong: { fontWeight: '600' },
});

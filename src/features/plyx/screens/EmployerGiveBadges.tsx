import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '#/services/animations';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { Actions, type ScreenProps } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AnimationPlayer } from '#/UIComponents/AnimationPlayer';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { BadgeCandidateTile } from '../components/badges/BadgeCandidateTile';
import { BadgePage, useSharedPicture } from '../components/badges/BadgePage';
import { isBadgeKind, type ProfessionalProfileBadgeTypeEnum } from '../components/badges/badgeKinds';

/** Congratulates the user on what an employer has just given. A notification opens it. */
export function EmployerGiveBadges({ types, employer_id, employer_name, company_name }: ScreenProps<'EmployerGiveBadges'>) {
  const ownName = useAppSelector(state => state.profileState.profileOnlineInfo.profile?.name);
  const accountName = useAppSelector(state => state.userState.info?.profile?.fullname);
  const size = useRef({ width: screenWidth, height: screenWidth });
  const { view, share } = useSharedPicture(() => size.current);
  const [isFestive, setFestive] = useState(true);
  const badges = Array.isArray(types) ? types.filter(isBadgeKind).slice(0, 5) : [];
  const name = ownName || accountName;
  const content = (
    <>
      <AppText style={styles.heading} role="heading">
        Xin chúc mừng!
      </AppText>
      {Boolean(name) && <AppText style={styles.heading}>{name}</AppText>}
      <AppText style={styles.text}>
        Bạn nhận được <AppText style={[styles.text, styles.strong]}>{badges.length}</AppText> huy hiệu từ Nhà tuyển dụng{' '}
        <AppText style={[styles.text, styles.strong]}>{employer_name}</AppText>
        {Boolean(company_name) && `,\n${company_name}`}
      </AppText>
      <Badges badges={badges} />
    </>
  );
  return (
    <>
      <BadgePage
        picture={
          <View
            ref={view}
            collapsable={false}
            style={styles.picture}
            onLayout={({ nativeEvent: { layout } }) => {
              size.current = { width: Math.round(layout.width), height: Math.round(layout.height) };
            }}
          >
            {content}
          </View>
        }
        buttons={
          <>
            <Button title="Gửi lời cảm ơn" icon="message2" onPress={() => employer_id && Actions.Conversation({ employer_id })} />
            <View style={styles.row}>
              <Button title="Đóng" kind="onDark" onPress={() => Actions.pop()} style={styles.half} />
              <Button title="Chia sẻ" icon="share" kind="onDark" onPress={share} style={styles.half} />
            </View>
          </>
        }
      >
        {content}
      </BadgePage>
      {isFestive && (
        <View style={styles.confetti}>
          <AnimationPlayer source={animations.lottie.confetti3} loop={false} onFinish={() => setFestive(false)} style={styles.fill} />
        </View>
      )}
    </>
  );
}

function Badges({ badges }: { badges: ProfessionalProfileBadgeTypeEnum[] }) {
  const gap = badges.length > 4 ? 16 : 24;
  return (
    <View style={[styles.grid, { gap, marginTop: badges.length > 1 ? 12 : 40 }]}>
      {badges.map((type, place) => (
        // A kind may come twice.
        <BadgeCandidateTile key={`${place} ${type}`} type={type} scale={(6 - badges.length) % 6} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { textAlign: 'center', fontSize: 20, lineHeight: 28, fontWeight: '700', color: ColorEnum.white },
  text: { marginTop: 8, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.white },
  strong: { fontWeight: '600' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  picture: { width: screenWidth, alignItems: 'center', paddingVertical: 24, paddingHorizontal: 16, backgroundColor: '#11453E' },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  confetti: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

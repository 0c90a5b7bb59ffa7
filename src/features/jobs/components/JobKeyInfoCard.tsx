import { LinearGradient } from 'expo-linear-gradient';
import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { useAppDispatch, useGetPlyxStatus } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { AppText } from '#/UIComponents/AppText';
import { AutoSizeImage } from '#/UIComponents/AutoSizeImage';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import type { JobDetailInfo } from '../model';
import { FlashBadge, MarkedTitle, VerifiedMark } from './cardParts';

type JobKeyInfoCardProps = {
  job: JobDetailInfo;
  /** How well the user fits, in percent; without it the card tells the experience that is asked for. */
  match?: number;
  onGoToCompany?: () => void;
  gotoFitnessSection?: () => void;
};

/** What decides whether a job is worth reading on. */
export function JobKeyInfoCard({ job, match, onGoToCompany, gotoFitnessSection }: JobKeyInfoCardProps) {
  const dispatch = useAppDispatch();
  const explainVerified = () => dispatch(uiActions.showModalVerifiedJob({ authLevel: configs.constant.AUTH_LEVEL_GREEN_CHECK }));
  return (
    <View style={[styles.card, !job.company && styles.withoutLogo]}>
      {job.company && <Logo uri={job.company.logo_url} isFlash={job.is_flash} onPress={onGoToCompany} />}
      <MarkedTitle
        role="heading"
        level={1}
        style={styles.title}
        containerStyle={[styles.titleRow, job.is_verified_employer && styles.besideMark]}
        numberOfLines={2}
        mark={job.is_verified_employer && <VerifiedMark size={16} onPress={explainVerified} />}
      >
        {job.title}
      </MarkedTitle>
      {job.company && (
        <Touchable disabled={!onGoToCompany} onPress={onGoToCompany}>
          <AppText style={styles.company} numberOfLines={2}>
            {job.company.name}
          </AppText>
        </Touchable>
      )}
      <Badges label={job.company?.label} isPlyx={job.is_ply_x} />
      <View style={styles.facts}>
        <Fact icon={images.job_detail.salary_icon} label="Mức lương" value={job.salary} lines={4} />
        <View style={styles.line} />
        <Fact icon={images.job_detail.location_icon} label="Địa điểm" value={job.location} />
        <View style={styles.line} />
        {match === undefined ? (
          <Fact icon={images.job_detail.experience_icon} label="Kinh nghiệm" value={job.experience} lines={3} />
        ) : (
          <Fact icon={images.job_detail.fitness_icon} label="Phù hợp" value={`${match}%`} onPress={gotoFitnessSection} />
        )}
      </View>
      {job.is_flash && <FlashBadge onPress={() => dispatch(uiActions.showModalFlashJob())} />}
    </View>
  );
}

function Logo({ uri, isFlash, onPress }: { uri?: string; isFlash?: boolean; onPress?: () => void }) {
  const isPlyx = useGetPlyxStatus();
  const start = isFlash ? '#003E86' : isPlyx ? '#B9FFD8' : undefined;
  return (
    <Touchable aria-label="Trang công ty" disabled={!onPress} onPress={onPress} style={styles.logo}>
      {start && <LinearGradient colors={[start, '#02D15E']} start={{ x: 1, y: 0 }} end={{ x: 0, y: 1 }} style={StyleSheet.absoluteFill} />}
      <View style={styles.logoGround}>
        <FallbackImage source={{ uri }} style={styles.logoPicture} resizeMode="contain" fallbackResizeMode="contain" />
      </View>
    </Touchable>
  );
}

const { vnr500_badge, fast500_badge, profit500_badge, v1000_badge } = images.company_rating;
const rankings = new Map<string | undefined, ImageRequireSource>([
  ['vnr500', vnr500_badge],
  ['fast500', fast500_badge],
  ['profit500', profit500_badge],
  ['v1000', v1000_badge],
]);

/** The ranking that the company stands in, and the mark of a Plyx job. */
function Badges({ label, isPlyx }: { label?: string; isPlyx?: boolean }) {
  const ranking = rankings.get(label);
  if (!ranking && !isPlyx) return null;
  return (
    <View style={styles.badges}>
      {ranking && <AutoSizeImage key={label} localImage={ranking} height={20} />}
      {isPlyx && <AutoSizeImage localImage={images.linkra.proBadge} height={20} />}
    </View>
  );
}

type FactProps = { icon: ImageRequireSource; label: string; value?: string; lines?: number; onPress?: () => void };
function Fact({ icon, label, value, lines = 2, onPress }: FactProps) {
  const content = (
    <>
      <Image source={icon} style={styles.factIcon} />
      <AppText style={styles.factLabel}>{label}</AppText>
      <AppText style={styles.factValue} numberOfLines={lines}>
        {value || 'Chưa cập nhật'}
      </AppText>
    </>
  );
  if (onPress) {
    return (
      <Touchable hitSlop={0} onPress={onPress} style={styles.fact}>
        {content}
      </Touchable>
    );
  }
  return (
    <View accessible style={styles.fact}>
      {content}
    </View>
  );
}

const logoSize = 84;
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 4,
    marginTop: logoSize / 2,
    marginHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 16,
    backgroundColor: ColorEnum.white,
    shadowColor: '#011222',
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.08,
    shadowRadius: 16,
    elevation: 3,
  },
  withoutLogo: { paddingTop: 12 },
  logo: {
    width: logoSize,
    height: logoSize,
    marginTop: -logoSize / 2,
    padding: 3,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: ColorEnum.white,
  },
  logoGround: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 11, backgroundColor: ColorEnum.white },
  logoPicture: { width: '86%', height: '86%' },
  titleRow: { marginTop: 8, paddingHorizontal: 16 },
  // As much room on the left as the mark takes on the right keeps the title in the middle.
  besideMark: { paddingLeft: 30, paddingRight: 8 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  company: { paddingHorizontal: 16, textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  badges: { flexDirection: 'row', gap: 8, marginTop: 4 },
  facts: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    marginTop: 12,
    marginHorizontal: 12,
    paddingTop: 16,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
  },
  line: { width: 1, marginVertical: 4, backgroundColor: ColorEnum.neutral10 },
  fact: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  factIcon: { width: 32, height: 32 },
  factLabel: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  factValue: { textAlign: 'center', fontSize: 13, lineHeight: 18, fontWeight: '600' },
});

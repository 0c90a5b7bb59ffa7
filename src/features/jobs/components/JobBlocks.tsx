import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useGetPlyxStatus } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { JobDetailInfo } from '../model';

// The parts of a job's text. Each takes what it shows, so that every screen with a job can draw them.

export const JobBlock = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.block}>
    <AppText style={styles.heading} role="heading">
      {title}
    </AppText>
    {children}
  </View>
);

type JobAttributeRowProps = { icon: IconName; attr: string; value?: string | number; isAccented?: boolean; children?: ReactNode };

export const JobAttributeRow = ({ icon, attr, value, isAccented, children }: JobAttributeRowProps) => (
  <View style={styles.row}>
    <View style={styles.round}>
      <SvgIcon name={icon} size={24} color={ColorEnum.main} />
    </View>
    <View style={styles.fill}>
      <AppText style={styles.attr}>{attr}</AppText>
      <AppText style={[styles.value, isAccented && styles.accent]}>{value || ''}</AppText>
      {children}
    </View>
  </View>
);

export function ApplyReasonsBox({ reasons }: { reasons?: string[] | null }) {
  const isPlyx = useGetPlyxStatus();
  if (!reasons?.length) return null;
  return (
    <View style={[styles.reasons, isPlyx && styles.plyxReasons]}>
      <AppText style={styles.reasonsTitle}>3 lý do bạn nên ứng tuyển việc làm này</AppText>
      {reasons.filter(Boolean).map(reason => (
        <View key={reason} style={styles.reason}>
          <SvgIcon name="checkCircle" size={20} color={ColorEnum.green300} />
          <AppText style={styles.reasonText}>{reason}</AppText>
        </View>
      ))}
    </View>
  );
}

export const AddressesBlock = ({ addresses }: { addresses?: string[] | null }) => (
  <JobBlock title="Địa điểm làm việc">
    {addresses?.filter(Boolean).map(address => (
      // Some employers bring their own dashes.
      <Bullet key={address}>{address.replace(/^[-•]\s*/, '')}</Bullet>
    ))}
  </JobBlock>
);

export const WorkingTimeBlock = ({ times }: { times?: string[] | null }) =>
  times &&
  times.length > 0 && (
    <JobBlock title="Thời gian làm việc">
      {times.map(time => (
        <Bullet key={time}>{time}</Bullet>
      ))}
    </JobBlock>
  );

const Bullet = ({ children }: { children: string }) => (
  <View style={styles.bullet}>
    <View style={styles.dot} />
    <AppText style={styles.text}>{children}</AppText>
  </View>
);

const shownAtFirst = 6;

export function SkillsBlock({ title, skills: given }: { title: string; skills?: JobDetailInfo['require_skills'] }) {
  const [isCollapsed, setCollapsed] = useState(true);
  const skills = [...new Set(Object.values(given ?? {}))];
  if (skills.length === 0) return null;
  const others = skills.length - shownAtFirst;
  return (
    <JobBlock title={title}>
      <View style={styles.skills}>
        {(isCollapsed ? skills.slice(0, shownAtFirst) : skills).map(skill => (
          <View key={skill} style={styles.skill}>
            <AppText style={styles.skillText} numberOfLines={1}>
              {skill}
            </AppText>
          </View>
        ))}
        {others > 0 && isCollapsed && (
          <Touchable aria-label={`Xem thêm ${others} kỹ năng`} onPress={() => setCollapsed(false)} style={[styles.skill, styles.others]}>
            <AppText style={[styles.skillText, styles.othersText]}>+{others}</AppText>
          </Touchable>
        )}
        {others > 0 && !isCollapsed && (
          <Touchable onPress={() => setCollapsed(true)} style={styles.collapse}>
            <AppText style={styles.collapseText}>Rút gọn</AppText>
            <VectorIcon kind="regular" name="chevron-up" size={12} color={ColorEnum.main} />
          </Touchable>
        )}
      </View>
    </JobBlock>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  block: { gap: 8 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },

  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: ColorEnum.accentPrimary20,
  },
  attr: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  value: { fontSize: 14, lineHeight: 20 },
  accent: { color: ColorEnum.main },

  reasons: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.darkGreen100 },
  plyxReasons: { backgroundColor: ColorEnum.backgroundPlyx },
  reasonsTitle: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: ColorEnum.white },
  reason: { flexDirection: 'row', gap: 8 },
  reasonText: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.green200 },

  bullet: { flexDirection: 'row', gap: 10, paddingLeft: 4 },
  dot: { width: 5, height: 5, marginTop: 9, borderRadius: 3, backgroundColor: ColorEnum.gray400 },

  skills: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  skill: { maxWidth: '100%', paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16, backgroundColor: ColorEnum.gray10 },
  skillText: { fontSize: 12, lineHeight: 18, color: ColorEnum.gray600 },
  others: { backgroundColor: ColorEnum.gray500 },
  othersText: { color: ColorEnum.white },
  collapse: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 6 },
  collapseText: { fontSize: 12, lineHeight: 18, color: ColorEnum.main },
});

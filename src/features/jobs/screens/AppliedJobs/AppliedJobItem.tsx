import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { type GlyphName, Icon } from '#/UIComponents/IconFont';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { CompanyLogoLink } from '../../components/CompanyLogoLink';
import { MarkedTitle } from '../../components/cardParts';
import type { AppliedJob } from '../../model';
import { viewCV } from '../../viewCV';

type AppliedJobItemProps = { jobInfo: AppliedJob; box?: string; screen: string };

/** One application: the job, the way to its employer and the CV that was sent. */
export function AppliedJobItem({ jobInfo, box, screen }: AppliedJobItemProps) {
  const { id, title, company, location, salary, apply_date, cv_url, employer_id, is_verified_employer } = jobInfo;
  const isChatOn = useAppSelector(state => state.systemState.systemConfigs?.is_chat_on);
  const open = () => Actions.JobDetail({ jobId: id, cv_url, taSource: box ? `${box}In${screen}` : screen });
  return (
    <Touchable accessible={false} role="none" tabIndex={-1} hitSlop={0} activeOpacity={1} onPress={open} style={styles.card}>
      <View style={styles.head}>
        <CompanyLogoLink logoUrl={company?.logo_url} jobInfo={jobInfo} />
        <View style={styles.names}>
          <MarkedTitle
            role="link"
            style={styles.title}
            numberOfLines={2}
            onPress={open}
            mark={is_verified_employer && <VectorIcon kind="solid" name="badge-check" size={14} color={ColorEnum.main} />}
          >
            {title}
          </MarkedTitle>
          <AppText style={styles.company} numberOfLines={1}>
            {company?.name}
          </AppText>
        </View>
      </View>
      <View style={styles.facts}>
        <Fact icon="icon-address" text={location} />
        <Fact icon="icon-money" text={salary} />
        <Fact icon="icon-time" text={apply_date} />
      </View>
      <View style={styles.buttons}>
        {isChatOn && (
          <Button
            title="Gửi tin nhắn"
            size="medium"
            icon="message"
            about={title}
            onPress={() => Actions.Conversation({ employer_id })}
            style={styles.button}
          />
        )}
        <Button title="Xem lại CV" size="medium" kind="secondary" about={title} onPress={() => viewCV(cv_url)} style={styles.button} />
      </View>
    </Touchable>
  );
}

const Fact = ({ icon, text }: { icon: GlyphName; text?: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={22} color={ColorEnum.main} />
    <AppText style={styles.factText} numberOfLines={1}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
    ...configs.commonStyles.boxShadow,
  },
  head: { flexDirection: 'row', gap: 12 },
  names: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  company: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  facts: { gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  factText: { flex: 1, fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
  buttons: { flexDirection: 'row', gap: 12 },
  /** On the narrowest phones a label and its icon just fit into half a card. */
  button: { flex: 1, gap: 6, paddingHorizontal: 4 },
});

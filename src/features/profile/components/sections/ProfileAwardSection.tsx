import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { moderateScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { ProfileAwardItem } from '../../model';
import { ItemSection } from './itemSections';

export const ProfileAwardSection = () => (
  <ItemSection
    list="awards"
    title="Giải thưởng"
    noun="giải thưởng"
    emptyText="Gây ấn tượng với nhà tuyển dụng bằng giải thưởng vượt trội"
    onAdd={Actions.CUDAward}
  >
    {(award, awardIndex) => <Award award={award} onPress={() => Actions.CUDAward({ award, awardIndex })} />}
  </ItemSection>
);

function Award({ award, onPress }: { award: ProfileAwardItem; onPress: () => void }) {
  const { title, organization, start_month, start_year } = award;
  const attachments = award.attachments ?? [];
  return (
    // The pen is the button for screen readers: one within another they cannot reach.
    <Touchable role="none" accessible={false} tabIndex={-1} hitSlop={0} onPress={onPress} style={styles.award}>
      <AppText style={styles.title}>{title}</AppText>
      {Boolean(organization) && <AppText style={styles.detail}>{organization}</AppText>}
      {Boolean(start_month && start_year) && (
        <AppText style={styles.detail}>
          {start_month}/{start_year}
        </AppText>
      )}
      {attachments.length > 0 && (
        <Touchable
          aria-label={`Xem ${attachments.length} tệp đính kèm`}
          hitSlop={0}
          onPress={() => Actions.ViewAttachments({ attachments })}
          style={styles.preview}
        >
          <FallbackImage source={{ uri: attachments[0].image_url }} style={styles.picture} />
        </Touchable>
      )}
      <Touchable aria-label={`Sửa: ${title}`} hitSlop={6} onPress={onPress} style={styles.pen}>
        <VectorIcon kind="regular" name="pen" size={16} color={ColorEnum.gray500} />
      </Touchable>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  award: {
    gap: 4,
    padding: 12,
    paddingRight: 44,
    borderRadius: 12,
    backgroundColor: ColorEnum.neutral100,
    boxShadow: '0px 1px 3px rgba(33, 47, 63, 0.08)',
  },
  title: { fontSize: 14, lineHeight: 22, fontWeight: '600' },
  detail: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  preview: { alignSelf: 'flex-start', marginTop: 4 },
  picture: { width: moderateScale(163), height: moderateScale(100), borderRadius: 8 },
  pen: { position: 'absolute', right: 8, bottom: 8, width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});

import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Input } from '#/UIComponents/Form/Input';
import { Glyph } from '#/UIComponents/Glyph';
import { PhotoSheet } from '#/UIComponents/PhotoSheet';
import { Touchable } from '#/UIComponents/Touchable';
import { language } from '../../language';
import { clActions } from '../../state/clState';

/** The letter's title, and who sends it. */
export function LetterHead() {
  const { cvoData, lang } = useAppSelector(state => state.clState);
  const texts = language[lang || 'vi'];
  const title = cvoData.global?.cv_title ?? '';
  const { fullname, title: position, avatar } = cvoData.profile ?? {};
  return (
    <View style={styles.head}>
      <Input
        value={title}
        onChangeText={cv_title => utilities.setCLData('global', { cv_title })}
        placeholder={texts['field.common.coverlettertitle']}
        returnKeyType="done"
        style={[styles.title, !title.trim() && styles.missing]}
      />
      <View style={styles.sender}>
        <Photo avatar={avatar} />
        <View style={styles.who}>
          <AppText style={styles.name}>{(fullname || texts['field.profile.fullname'])?.toUpperCase()}</AppText>
          <AppText style={styles.position}>{(position || texts['field.profile.title'])?.toUpperCase()}</AppText>
        </View>
      </View>
    </View>
  );
}

/** It goes to the server as soon as it is taken. */
function Photo({ avatar }: { avatar?: string }) {
  const dispatch = useAppDispatch();
  const root = useAppSelector(({ systemState }) => systemState.systemConfigs?.cv_avatar_root_url);
  const ratio = useAppSelector(({ clState }) => clState.clStructure.template?.cropRatio);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      <Touchable aria-label="Ảnh đại diện Cover letter" onPress={() => setChoosing(true)} style={styles.photo}>
        {avatar && root ? (
          <Image source={root + avatar} contentFit="cover" style={styles.picture} />
        ) : (
          <Glyph name="icon-cam" size={32} color={ColorEnum.gray400} />
        )}
      </Touchable>
      <PhotoSheet
        open={isChoosing}
        onClose={() => setChoosing(false)}
        title="Cập nhật ảnh đại diện Cover letter"
        ratio={ratio}
        onTake={avatar => dispatch(clActions.uploadCLAvatar({ avatar }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.white },
  title: {
    minHeight: 45,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: ColorEnum.gray300,
    textAlign: 'center',
    fontSize: 16,
  },
  missing: { borderColor: ColorEnum.red50 },
  sender: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  photo: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 35,
    backgroundColor: ColorEnum.neutral10,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  who: { flex: 1, gap: 2 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  position: { fontSize: 13, lineHeight: 20, color: ColorEnum.gray500 },
});

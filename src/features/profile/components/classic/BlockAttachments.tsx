import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { PickedPicture } from '#/platform/pictures';
import { useScreenWidth } from '#/platform/screen';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useRequests } from '#/services/http/lateness';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { PhotoSheet } from '#/UIComponents/PhotoSheet';
import type { ProfileAttachment } from '../../model';
import { previewLink, previewVideo, uploadPicture } from '../editors/attachments';
import type { AttachmentWords } from './blockForm';
import { ItemActions } from './cards';
import { AddLinkField, IconTextButton } from './fields';

type BlockAttachmentsProps = {
  words: AttachmentWords;
  photoTitle: string;
  attachments: ProfileAttachment[];
  /** Gets a function, as more may have changed by the time a picture is stored. */
  onChange: (change: (held: ProfileAttachment[]) => ProfileAttachment[]) => void;
};

/** What is attached to an item, the latest first. */
export function BlockAttachments({ words, photoTitle, attachments, onChange }: BlockAttachmentsProps) {
  const { hint, link = 'Nhập liên kết', video, isSingle } = words;
  const [isPicking, setPicking] = useState(false);
  const [hasLink, setHasLink] = useState(false);
  const [hasVideo, setHasVideo] = useState(false);
  const begin = useRequests();
  const addPhoto = async (picture: PickedPicture) => {
    const added = await uploadPicture(picture, begin());
    if (added) onChange(held => [added, ...(isSingle ? held.slice(1) : held)]);
  };
  const add = (added: ProfileAttachment) => onChange(held => [added, ...held]);
  return (
    <>
      <AppText style={styles.hint}>{hint}</AppText>
      <View style={styles.buttons}>
        <IconTextButton icon="image" text="Thêm ảnh" onPress={() => setPicking(true)} />
        {video && <IconTextButton icon="logo-youtube" text="Thêm video" onPress={() => setHasVideo(!hasVideo)} />}
        <IconTextButton icon="link" text="Thêm link" onPress={() => setHasLink(!hasLink)} />
      </View>
      {video && <LinkRow isShown={hasVideo} placeholder={video} preview={previewVideo} onAdd={add} />}
      <LinkRow isShown={hasLink} placeholder={link} preview={previewLink} onAdd={add} />
      <View style={styles.tiles}>
        {attachments.slice(0, isSingle ? 1 : undefined).map((attachment, index) => (
          <Tile
            key={`${index} ${attachment.image_url}`}
            attachment={attachment}
            isWide={isSingle}
            onEdit={() => Actions.EditAttachment({ attachment, index })}
            onDelete={() => onChange(held => (isSingle ? [] : held.filter(other => other !== attachment)))}
          />
        ))}
      </View>
      <PhotoSheet isWhole open={isPicking} onClose={() => setPicking(false)} title={photoTitle} onTake={addPhoto} />
    </>
  );
}

type LinkRowProps = {
  isShown: boolean;
  placeholder: string;
  preview: typeof previewLink;
  onAdd: (added: ProfileAttachment) => void;
};

/** Keeps its text while it is hidden, and after a failure. */
function LinkRow({ isShown, placeholder, preview, onAdd }: LinkRowProps) {
  const [text, setText] = useState('');
  const begin = useRequests();
  const add = async () => {
    if (!text.trim()) return utilities.showMessage('Vui lòng nhập vào liên kết và thử lại');
    const added = await preview(text, begin());
    if (!added) return;
    Keyboard.dismiss();
    setText('');
    onAdd(added);
  };
  return isShown && <AddLinkField placeholder={placeholder} value={text} onChangeText={setText} onAddLink={add} />;
}

type TileProps = { attachment: ProfileAttachment; isWide?: boolean; onEdit: () => void; onDelete: () => void };

function Tile({ attachment: { image_url, title }, isWide, ...actions }: TileProps) {
  const width = useScreenWidth();
  return (
    <View style={[styles.tile, { width: isWide ? '100%' : (width - 48) / 2 }]}>
      <FallbackImage source={{ uri: image_url }} style={[styles.picture, { height: isWide ? 180 : 120 }]} />
      <View style={styles.foot}>
        <AppText numberOfLines={isWide ? 2 : 1} style={styles.title}>
          {title || 'image.jpg'}
        </AppText>
        <ItemActions {...actions} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { fontSize: 14, lineHeight: 20, fontStyle: 'italic', color: ColorEnum.gray500 },
  // A narrow phone has no room for three.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  tile: { ...configs.commonStyles.boxShadow, borderRadius: 8, backgroundColor: ColorEnum.white },
  picture: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  title: { flex: 1, fontSize: 13, lineHeight: 18, color: '#333' },
});

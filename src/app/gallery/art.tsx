import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { animations } from '#/services/animations';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AnimationPlayer } from '#/UIComponents/AnimationPlayer';
import { AppText } from '#/UIComponents/AppText';
import { emptyImages } from '#/UIComponents/emptyImages';
import { iconRegistry, SvgIcon } from '#/UIComponents/Icon';
import { glyphNames, Icon } from '#/UIComponents/IconFont';
import { VectorIcon, type VectorIconKind, type VectorIconName } from '#/UIComponents/VectorIcon';
import { drawings } from '#/UIComponents/VectorIcon/generated/drawings';

type Tree = { [key: string]: ImageSourcePropType | Tree };

const isGroup = (entry: ImageSourcePropType | Tree): entry is Tree =>
  typeof entry === 'object' && !('uri' in entry) && !Array.isArray(entry);

/** Every picture of a registry under its key path. */
const flat = (tree: Tree, path = ''): [string, ImageSourcePropType][] =>
  Object.entries(tree).flatMap(([key, entry]) =>
    isGroup(entry) ? flat(entry, `${path}${key}.`) : [[path + key, entry] satisfies [string, ImageSourcePropType]],
  );

export const pictureSections: { title: string; element: ReactNode }[] = [
  { title: 'Hình ảnh', element: <Pictures tree={images} /> },
  { title: 'Trạng thái trống', element: <Pictures tree={emptyImages} /> },
  { title: 'Hoạt hình', element: <Animations /> },
];

export const iconSections: { title: string; element: ReactNode }[] = [
  { title: 'Biểu tượng SVG', element: <SvgIcons /> },
  { title: 'Phông biểu tượng', element: <FontIcons /> },
  { title: 'Nét đặc (solid)', element: <VectorIcons kind="solid" /> },
  { title: 'Nét thường (regular)', element: <VectorIcons kind="regular" /> },
  { title: 'Nét mảnh (light)', element: <VectorIcons kind="light" /> },
  { title: 'Hai tông (duotone)', element: <VectorIcons kind="duotone" /> },
  { title: 'Thương hiệu (brands)', element: <VectorIcons kind="brands" /> },
];

function Animations() {
  return (
    <Board>
      {Object.entries(animations.lottie).map(([key, source]) => (
        <Tile key={key} name={key}>
          <AnimationPlayer source={source} loop style={styles.picture} />
        </Tile>
      ))}
      {Object.entries(animations.gif).map(([key, source]) => (
        <Tile key={key} name={key}>
          <Image source={source} resizeMode="contain" style={styles.picture} />
        </Tile>
      ))}
    </Board>
  );
}

function SvgIcons() {
  return (
    <Board>
      <View testID="unknown icon">
        <SvgIcon name="constructor" size={32} style={{ margin: 8 }} />
      </View>
      {Object.keys(iconRegistry).map(name => (
        <Tile key={name} name={name}>
          <SvgIcon name={name} size={32} />
        </Tile>
      ))}
    </Board>
  );
}

function FontIcons() {
  return (
    <Board>
      {glyphNames.map(name => (
        <Tile key={name} name={name}>
          <Icon name={name} size={32} color={ColorEnum.gray700} />
        </Tile>
      ))}
    </Board>
  );
}

function VectorIcons<Kind extends VectorIconKind>({ kind }: { kind: Kind }) {
  const isName = (name: string): name is string & VectorIconName<Kind> => Object.hasOwn(drawings[kind], name);
  return (
    <Board>
      {Object.keys(drawings[kind])
        .filter(isName)
        .map(name => (
          <Tile key={name} name={name}>
            <VectorIcon kind={kind} name={name} size={28} />
          </Tile>
        ))}
    </Board>
  );
}

function Pictures({ tree }: { tree: Tree }) {
  return (
    <Board>
      {flat(tree).map(([key, source]) => (
        <Tile key={key} name={key}>
          <Image source={source} resizeMode="contain" style={styles.picture} />
        </Tile>
      ))}
    </Board>
  );
}

function Board({ children }: { children: ReactNode }) {
  return <View style={styles.board}>{children}</View>;
}

function Tile({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.tile}>
      {children}
      <AppText style={styles.name}>{name}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  board: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { width: 110, alignItems: 'center', gap: 4, padding: 6, borderRadius: 8, backgroundColor: ColorEnum.gray50 },
  picture: { width: 96, height: 96 },
  name: { maxWidth: '100%', fontSize: 9, textAlign: 'center' },
});

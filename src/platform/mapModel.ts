import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

export type MapPoint = { latitude: number; longitude: number };
/** A centre and how many degrees around it are in view. */
export type MapRegion = MapPoint & { latitudeDelta: number; longitudeDelta: number };
export type Margins = { top: number; right: number; bottom: number; left: number };

export type MapHandle = {
  moveTo: (region: MapRegion) => void;
  /** Moves until all points stand within the margins. */
  fit: (points: MapPoint[], margins: Margins) => void;
};

export type MapProps = {
  ref?: Ref<MapHandle>;
  /** Where it begins */
  start: MapRegion;
  /** Where the user is; phones find that out themselves. */
  position?: MapPoint;
  /** Every move has an end, whoever began it. */
  onMoved: (region: MapRegion) => void;
  /** The user presses the map, moves it or zooms. Markers are not meant. */
  onTouch: () => void;
  children?: ReactNode;
};

/** A picture, or whatever stands between the tags, centred on its point. It is drawn once. */
export type MapMarkerProps = {
  at: MapPoint;
  label: string;
  picture?: ImageSourcePropType;
  onPress: () => void;
  children?: ReactNode;
};

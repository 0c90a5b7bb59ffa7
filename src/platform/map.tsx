import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapMarkerProps, MapProps } from './mapModel';

export type { MapHandle, MapPoint, MapRegion } from './mapModel';

/** Fills its parent. */
export function StreetMap({ ref, start, onMoved, onTouch, children }: MapProps) {
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    moveTo: region => map.current?.animateToRegion(region, 500),
    fit: (points, edgePadding) => map.current?.fitToCoordinates(points, { edgePadding, animated: true }),
  }));
  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={StyleSheet.absoluteFill}
      initialRegion={start}
      onRegionChangeStart={(_, { isGesture }) => isGesture && onTouch()}
      onRegionChangeComplete={onMoved}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onTouch()}
      showsUserLocation
      showsMyLocationButton={false}
      loadingEnabled
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      pitchEnabled={false}
      showsBuildings={false}
    >
      {children}
    </MapView>
  );
}

export function MapMarker({ at, label, picture, onPress, children }: MapMarkerProps) {
  return (
    <Marker
      coordinate={at}
      anchor={{ x: 0.5, y: 0.5 }}
      image={typeof picture === 'number' || (picture && 'uri' in picture) ? picture : undefined}
      tracksViewChanges={false}
      accessibilityLabel={label}
      onPress={onPress}
    >
      {children}
    </Marker>
  );
}

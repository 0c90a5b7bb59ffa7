import 'leaflet/dist/leaflet.css';
import { DivIcon, type LatLng, Map as LeafletMap, Marker } from 'leaflet';
import { createContext, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Image, StyleSheet, View } from 'react-native';
import { Ground, land } from './mapGround';
import type { MapMarkerProps, MapPoint, MapProps, MapRegion } from './mapModel';

const CurrentMap = createContext<LeafletMap | null>(null);

/** Stands on a ground that it draws itself, so that no page has to come from anywhere. */
export function StreetMap({ ref, start, position, onMoved, onTouch, children }: MapProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LeafletMap | null>(null);
  const moved = useEffectEvent(() => map && onMoved(regionOf(map)));
  const touched = useEffectEvent(onTouch);
  const begin = useEffectEvent((created: LeafletMap) => created.fitBounds(boundsOf(start)));

  useEffect(() => {
    if (!frame.current) return;
    // Zooming keeps the centre, which is the point that counts.
    const center = 'center';
    const created = new LeafletMap(frame.current, {
      zoomSnap: 0,
      maxZoom: 19,
      minZoom: 5,
      zoomControl: false,
      attributionControl: false,
      scrollWheelZoom: center,
      touchZoom: center,
      doubleClickZoom: center,
    });
    begin(created);
    new Ground().addTo(created);
    created.on('moveend', () => moved());
    created.on('mousedown dragstart', () => touched());
    setMap(created);
    return () => created.remove();
  }, []);

  const moveTo = (region: MapRegion) => map?.flyToBounds(boundsOf(region), { duration: 0.5 });
  const goToUser = useEffectEvent(() => position && moveTo({ ...start, ...position }));
  useEffect(() => {
    // The position may have come before the map, which nobody could move then.
    if (map) goToUser();
  }, [map]);
  useImperativeHandle(ref, () => ({
    moveTo,
    fit: (points, { top, right, bottom, left }) =>
      map?.flyToBounds(points.map(pairOf), { duration: 0.5, paddingTopLeft: [left, top], paddingBottomRight: [right, bottom] }),
  }));
  return (
    <div ref={frame} style={{ position: 'absolute', inset: 0, zIndex: 0, backgroundColor: land }}>
      {map && (
        <CurrentMap value={map}>
          {position && (
            <MapMarker at={position} label="Vị trí của bạn">
              <View style={styles.position} />
            </MapMarker>
          )}
          {children}
        </CurrentMap>
      )}
    </div>
  );
}

export function MapMarker({ at, label, picture, onPress, children }: Omit<MapMarkerProps, 'onPress'> & Partial<MapMarkerProps>) {
  const map = use(CurrentMap);
  const [place] = useState(() => document.createElement('div'));
  const { latitude, longitude } = at;
  const press = useEffectEvent(() => onPress?.());
  const isButton = onPress !== undefined;
  useEffect(() => {
    if (!map) return;
    const icon = new DivIcon({ html: place, className: '', iconSize: [48, 48] });
    const marker = new Marker([latitude, longitude], { icon, keyboard: isButton, interactive: isButton });
    marker.on('click', () => press());
    marker.addTo(map);
    marker.getElement()?.setAttribute('aria-label', label);
    return () => {
      marker.remove();
    };
  }, [map, place, latitude, longitude, label, isButton]);
  return createPortal(<View style={styles.marker}>{picture ? <Image source={picture} /> : children}</View>, place);
}

const pairOf = ({ latitude, longitude }: MapPoint): [number, number] => [latitude, longitude];
const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) => [
  pairOf({ latitude: latitude - latitudeDelta / 2, longitude: longitude - longitudeDelta / 2 }),
  pairOf({ latitude: latitude + latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 }),
];
function regionOf(map: LeafletMap): MapRegion {
  const center: LatLng = map.getCenter();
  const bounds = map.getBounds();
  return {
    latitude: center.lat,
    longitude: center.lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

const styles = StyleSheet.create({
  marker: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  position: { width: 18, height: 18, borderRadius: 9, borderWidth: 3, borderColor: '#fff', backgroundColor: '#3B78DC' },
});

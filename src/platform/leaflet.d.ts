/** The part of the map library that the browser twin uses; the package brings no types of its own. */
declare module 'leaflet' {
  type Pair = [number, number];
  export type LatLng = { lat: number; lng: number };
  type Bounds = { getNorth(): number; getSouth(): number; getEast(): number; getWest(): number };
  type Move = { duration?: number; paddingTopLeft?: Pair; paddingBottomRight?: Pair };

  class LeafletMap {
    constructor(frame: HTMLElement, options: Record<string, unknown>);
    on(events: string, listener: () => void): this;
    fitBounds(bounds: Pair[]): this;
    flyToBounds(bounds: Pair[], options?: Move): this;
    getCenter(): LatLng;
    getBounds(): Bounds;
    remove(): void;
  }

  export { LeafletMap as Map };
  export class GridLayer {
    addTo(map: LeafletMap): this;
  }
  export class DivIcon {
    constructor(options: { html: HTMLElement; className: string; iconSize: Pair });
  }
  export class Marker {
    constructor(place: Pair, options: { icon: DivIcon; keyboard: boolean; interactive: boolean });
    on(event: 'click', listener: () => void): this;
    addTo(map: LeafletMap): this;
    getElement(): HTMLElement | undefined;
    remove(): void;
  }
}
declare module 'leaflet/dist/leaflet.css';

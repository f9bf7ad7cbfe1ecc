import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import NativeMap, { Marker, Polyline } from 'react-native-maps';
import type { Place } from '@/lib/places';
import { findPosition } from './position';

export interface MapMarker extends Place {
  id: number | string;
  title: string;
  /** As wide and high as MARKER_SIZE. */
  picture: ReactNode;
  /** Whether the picture stands on its place with its foot, as a pin does, or with its middle. */
  isPin?: boolean;
}

export const MARKER_SIZE = 32;

export interface MapHandle {
  /** Moves to where the member is, after asking whether it may know. False when it can't be found out. */
  showOwnPosition: () => Promise<boolean>;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  label: string;
  /** The map moves there whenever it is handed another record, also one of the same place. */
  center: Place;
  /** How many degrees it shows from side to side. */
  span: number;
  markers: readonly MapMarker[];
  /** Drawn as a dashed line. */
  way: readonly Place[];
  /** The phones' own maps have colours of their own. */
  look: { way: string; land: string; water: string; border: string };
  /** Whether it glides from place to place. */
  animated: boolean;
  style?: StyleProp<ViewStyle>;
}

export const hasOwnPosition: boolean = true;

export function MapView({ ref, label, center, span, markers, way, look, animated, style }: MapViewProps) {
  // For some of its moves the library takes 0 as half a second.
  const duration = animated ? 400 : 1;
  const map = useRef<NativeMap>(null);
  const [isReady, setReady] = useState(false);
  const [showsPosition, setShowsPosition] = useState(false);

  const { latitude, longitude } = center;
  // Its width decides. As many degrees up and down would end beyond the pole, and move the middle.
  const region = { latitude, longitude, latitudeDelta: 1, longitudeDelta: span };
  const moveHome = useEffectEvent((_center: Place) => map.current?.animateToRegion(region, duration));
  useEffect(() => {
    if (isReady) moveHome(center);
  }, [isReady, center]);

  useImperativeHandle(ref, () => ({
    showOwnPosition: async () => {
      const place = await findPosition();
      if (typeof place === 'string') return false;
      setShowsPosition(true);
      map.current?.animateCamera({ center: place }, { duration });
      return true;
    },
  }));

  return (
    <NativeMap
      ref={map}
      accessibilityLabel={label}
      style={style}
      initialRegion={region}
      onMapReady={() => setReady(true)}
      showsUserLocation={showsPosition}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
    >
      {isReady && way.length > 0 ? (
        <Polyline coordinates={[...way]} strokeColor={look.way} strokeWidth={3} lineDashPattern={[8, 8]} />
      ) : null}
      {markers.map(({ id, title, picture, isPin, ...place }) => (
        <Marker
          key={id}
          coordinate={{ latitude: place.latitude, longitude: place.longitude }}
          title={title}
          anchor={{ x: 0.5, y: isPin ? 1 : 0.5 }}
          centerOffset={{ x: 0, y: isPin ? -MARKER_SIZE / 2 : 0 }}
        >
          {picture}
        </Marker>
      ))}
    </NativeMap>
  );
}

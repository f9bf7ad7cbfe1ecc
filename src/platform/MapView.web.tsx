import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type * as Phone from './MapView';
import { type MapPosition, pointOf, WORLD } from './mapPosition.web';
import { findPosition } from './position';
import { useMapInput } from './useMapInput.web';

export const MARKER_SIZE = 32;

export const hasOwnPosition: typeof Phone.hasOwnPosition = 'geolocation' in navigator;

const layer = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
const still = { vectorEffect: 'non-scaling-stroke', fill: 'none' } as const;

const dot = {
  width: 18,
  height: 18,
  boxSizing: 'border-box',
  border: '3px solid white',
  borderRadius: 9,
  boxShadow: '0 0 4px #0008',
} as const;

/** Coasts and borders on plain ground: a browser has no map of its own, and no other service is asked for one. */
export const MapView: typeof Phone.MapView = (props) => {
  const { ref, label, center, span, markers, way, look, animated, style } = props;
  const frame = useRef<View>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [moved, setMoved] = useState<MapPosition | null>(null);
  const [glides, setGlides] = useState(false);
  const [own, setOwn] = useState<ReturnType<typeof pointOf> | null>(null);
  const [coasts, setCoasts] = useState<typeof import('./coastlines.web')>();

  useEffect(() => {
    import('./coastlines.web').then(setCoasts, () => {});
  }, []);

  const home = { ...pointOf(center), scale: (size.width * 360) / (span * WORLD) };
  const position = moved ?? home;
  const [shownCenter, setShownCenter] = useState(center);
  if (center !== shownCenter) {
    setShownCenter(center);
    setMoved(null);
    setGlides(true);
  }

  useMapInput(frame, (move, isStep) => {
    setMoved((held) => move(held ?? home));
    setGlides(isStep);
  });

  useImperativeHandle(ref, () => ({
    showOwnPosition: async () => {
      const place = await findPosition();
      if (typeof place === 'string') return false;
      const point = pointOf(place);
      setOwn(point);
      setMoved((held) => ({ ...(held ?? home), ...point }));
      setGlides(true);
      return true;
    },
  }));

  const transition = animated && glides ? 'transform 400ms ease-in-out' : undefined;
  /** Puts something on the map. `right` and `down` say where in it its place is. */
  const placed = (point: { x: number; y: number }, right = 0, down = right) => {
    const left = size.width / 2 + (point.x - position.x) * position.scale - right;
    const top = size.height / 2 + (point.y - position.y) * position.scale - down;
    return { transform: `translate(${left}px, ${top}px)`, transition };
  };
  const world = placed({ x: 0, y: 0 });

  return (
    <View
      ref={frame}
      role="application"
      aria-label={label}
      tabIndex={0}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      style={[{ backgroundColor: look.water, overflow: 'hidden', cursor: 'pointer' }, style]}
    >
      <svg aria-hidden="true" style={{ ...layer, touchAction: 'none' }}>
        <g style={{ ...world, transform: `${world.transform} scale(${position.scale})` }} strokeLinejoin="round">
          <path d={coasts?.land} fill={look.land} />
          <path d={coasts?.borders} stroke={look.border} strokeWidth={1} style={still} />
          <polyline
            points={way
              .map(pointOf)
              .map(({ x, y }) => `${x},${y}`)
              .join(' ')}
            stroke={look.way}
            strokeWidth={3}
            strokeDasharray="8 6"
            style={still}
          />
        </g>
      </svg>
      {markers.map(({ id, title, picture, isPin, ...place }) => (
        <div
          key={id}
          title={title}
          style={{
            position: 'absolute',
            ...placed(pointOf(place), MARKER_SIZE / 2, isPin ? MARKER_SIZE : MARKER_SIZE / 2),
          }}
        >
          {picture}
        </div>
      ))}
      {own ? <div style={{ position: 'absolute', ...dot, backgroundColor: look.way, ...placed(own, 9) }} /> : null}
    </View>
  );
};

/*
 * Draws a picture as an img that fills its parent, recoloured through an SVG filter when there is
 * a tint. An address that fails is remembered, and nothing is drawn while it stays.
 */
import { useId, useState } from 'react';
import type * as Phone from './CachedImage';

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

/** A browser caches pictures by itself. */
export const CachedImage: typeof Phone.CachedImage = ({ uri, fit, tint, onLoad, onError }) => {
  const tintId = useId();
  const [failedUri, setFailedUri] = useState<string>();
  // Holding the address and not a flag gives another `uri` its own try without a reset.
  if (uri === failedUri) return null;

  return (
    <>
      {tint ? (
        <svg aria-hidden="true" style={fill}>
          <filter id={tintId}>
            <feFlood floodColor={tint} />
            <feComposite in2="SourceAlpha" operator="in" />
          </filter>
        </svg>
      ) : null}
      <img
        key={uri}
        src={uri}
        alt=""
        loading="lazy"
        draggable={false}
        onLoad={({ currentTarget: image }) => onLoad?.({ width: image.naturalWidth, height: image.naturalHeight })}
        onError={() => {
          setFailedUri(uri);
          onError?.();
        }}
        style={{ ...fill, objectFit: fit, filter: tint && `url(#${tintId})` }}
      />
    </>
  );
};

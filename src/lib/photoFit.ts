export interface Size {
  width: number;
  height: number;
}

export interface PhotoWish extends Partial<Size> {
  /** Without it the picture keeps its shape, whatever size is asked for. */
  crop?: boolean;
}

/** Pictures travel as base64 in a form body; a camera's full size would be tens of megabytes. */
const LONGEST_SIDE = 2048;

const scaled = ({ width, height }: Size, factor: number): Size => ({
  width: Math.max(1, Math.round(width * factor)),
  height: Math.max(1, Math.round(height * factor)),
});

/** Which part of a picture to keep, from its middle, and the size to save that part at. */
export function photoFit(picture: Size, { crop, width, height }: PhotoWish) {
  const wanted = crop && width && height ? { width, height } : undefined;
  const kept = wanted
    ? scaled(wanted, Math.min(picture.width / wanted.width, picture.height / wanted.height))
    : scaled(picture, 1);
  return {
    area: {
      originX: Math.floor((picture.width - kept.width) / 2),
      originY: Math.floor((picture.height - kept.height) / 2),
      ...kept,
    },
    size: wanted ?? scaled(kept, Math.min(1, LONGEST_SIDE / Math.max(kept.width, kept.height))),
  };
}

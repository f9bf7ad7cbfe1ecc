import { PixelRatio } from 'react-native';
import type { WithAssets } from '@/api/booking/records';

/** The main picture whose width is nearest to a width of the layout. */
export function getImageUrlForItem(item: WithAssets | undefined, layoutWidth: number): string | undefined {
  const pixels = PixelRatio.getPixelSizeForLayoutSize(layoutWidth);
  const distance = ({ imageWidth }: { imageWidth: number }) => Math.abs(imageWidth - pixels);
  return item?.assets
    ?.filter(({ type }) => type === 'MAIN')
    .reduce<{ imageWidth: number; contentUrl: string } | undefined>(
      (nearest, asset) => (nearest && distance(nearest) <= distance(asset) ? nearest : asset),
      undefined,
    )?.contentUrl;
}

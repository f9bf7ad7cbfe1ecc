/*
 * Picks the way an illustration is drawn by its name. Brand names wait for a component that is
 * imported on demand, while the others go straight to `Canvas` with their artist.
 */
import { artistOf } from '@/resources/__base/art/artists';
import { type IllustrationName, illustrationNames } from '@/resources/__base/illustrations';
import { useEntry } from '../useEntry';
import { Canvas } from './Canvas';

type Props = { name: IllustrationName; color?: string; cover: boolean };

const brandPicture = () => import('./BrandPicture').then((m) => m.BrandPicture);

const isBrand = (name: IllustrationName): name is IllustrationName<'brand'> =>
  illustrationNames.brand.some((brandName) => brandName === name);

export const Illustration = ({ name, ...props }: Props) =>
  isBrand(name) ? <LateBrandPicture name={name} {...props} /> : <Canvas artist={artistOf(name)} {...props} />;

/** Its file also draws the other editions' wordmarks and gyms. */
function LateBrandPicture(props: Props) {
  // Until the import has delivered the component, nothing is drawn in its place.
  const { Component } = useEntry(brandPicture);
  return Component ? <Component {...props} /> : null;
}

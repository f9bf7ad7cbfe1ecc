import { artistOf } from '@/resources/__base/art/artists';
import { type IllustrationName, illustrationNames } from '@/resources/__base/illustrations';
import { lazyPart } from '../lazyPart';
import { Canvas } from './Canvas';

const BrandPicture = lazyPart(() => import('./BrandPicture').then((m) => m.BrandPicture));

const isBrand = (name: IllustrationName): name is IllustrationName<'brand'> =>
  illustrationNames.brand.some((brandName) => brandName === name);

export const Illustration = ({ name, ...props }: { name: IllustrationName; color?: string; cover: boolean }) =>
  isBrand(name) ? <BrandPicture name={name} {...props} /> : <Canvas artist={artistOf(name)} {...props} />;

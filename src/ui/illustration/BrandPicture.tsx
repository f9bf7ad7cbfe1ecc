/*
 * Draws one brand illustration: it looks up the artist by name and hands it to `Canvas` with the
 * other properties.
 */
import type { ComponentProps } from 'react';
import { brand } from '@/resources/__base/art/brand';
import type { IllustrationName } from '@/resources/__base/illustrations';
import { Canvas } from './Canvas';

type Props = Omit<ComponentProps<typeof Canvas>, 'artist'> & { name: IllustrationName<'brand'> };

export const BrandPicture = ({ name, ...props }: Props) => <Canvas artist={brand[name]} {...props} />;

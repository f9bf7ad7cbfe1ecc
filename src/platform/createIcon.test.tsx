/*
 * Checks createIcon by the native views it renders, since it goes around the drawing library's
 * components and must hand over the same values itself.
 */
import { render } from '@testing-library/react-native';
import type { IconNode } from 'lucide-react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import createIcon from './createIcon';
import { outlineOf } from './outline';

type Drawn = { type: string; props: { style?: object }; children: Drawn[] | null };

/**
 * Lists the views with each parent before its children and styles flattened, so that tests can
 * pick them by position and compare plain objects.
 */
async function nativeViews(element: ReactElement) {
  const withInner = ({ type, props, children }: Drawn): object[] => [
    { type, ...props, style: StyleSheet.flatten(props.style) },
    ...(children ?? []).flatMap(withInner),
  ];
  return withInner((await render(element)).toJSON() as Drawn);
}

test('an icon whose colour cannot be read draws nothing', async () => {
  const Icon = createIcon({ node: [['path', { d: 'M5 12h14' }]] });
  // Neither is a colour: "undefined" is no colour's name, and a hex colour cannot have five
  // digits. processColor gives no number for them, so paint must leave them out.
  const [, path] = await nativeViews(<Icon size={20} color="undefined" fill="#12345" strokeWidth={2} />);
  expect(path).toMatchObject({ fill: undefined, stroke: undefined });
});

// An update of the library could otherwise leave every phone without icons.
test('an icon tells the native side what the drawing library would', async () => {
  const node: IconNode = [['path', { d: 'M5 12h14' }]];
  const Icon = createIcon({ node });
  const usual = await nativeViews(
    <Svg width={20} height={20} viewBox="0 0 24 24">
      <Path
        d={outlineOf(node)}
        fill="#abcdef"
        stroke="#123456"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>,
  );
  // The library puts one more view between the drawing and the path. createIcon does without it,
  // so it is skipped.
  const [drawing, , path] = usual;
  const own = await nativeViews(<Icon size={20} color="#123456" fill="#abcdef" strokeWidth={2} />);
  // The library's views are matched against our own, not the other way round: they may hold more
  // props, but each one that createIcon sets must be equal.
  expect([drawing, path]).toMatchObject(own);
});

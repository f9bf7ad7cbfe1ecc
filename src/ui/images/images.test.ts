/*
 * Checks how SVG markup is sized and how initials are taken from a name.
 */
import { initialsOf } from './Avatar';
import { fitSvg } from './svgSize';

// In the second row the height of 30 gives 30 * 20 / 10 = 60, and `stroke-width` must not pass for
// the width. In the third, percentages are no numbers, so the view box counts.
test.each([
  ['<svg viewBox="0 0 20 10"/>', 40, undefined, [40, 20]],
  ["<?xml?><svg stroke-width='3' width='20px' height='10px'/>", undefined, 30, [60, 30]],
  ['<svg width="100%" height="100%" viewBox="0,0,8,4"><rect width="1"/></svg>', undefined, undefined, [8, 4]],
  ['<svg/>', 10, 30, [10, 30]],
])('%s asked for at %s by %s is drawn at %j', (xml, width, height, expected) => {
  expect(Object.values(fitSvg(xml, width, height))).toEqual(expected);
});

test.each([
  [' åsa van der Meer ', 'ÅM'],
  ['Kim', 'K'],
  ['💪 (Robin) 42', 'R'],
  ['', ''],
])('the initials of %j are %j', (name, expected) => expect(initialsOf(name)).toBe(expected));

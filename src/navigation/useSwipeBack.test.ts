/*
 * Runs `useSwipeBack` on a fake page inside a fake sheet, and checks the options that each
 * receives while the hook is mounted and after it has gone.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { useSwipeBack } from './useSwipeBack';

// Each row holds the limit, then the last options of the page and of the sheet. With 'alone' the
// hook starts at the parent, so the page gets no call and `lastCall?.[0]` is `undefined`.
test.each([
  ['never', { gestureEnabled: false }, { gestureEnabled: false }],
  ['alone', undefined, { gestureEnabled: false }],
  ['fromEdge', { gestureResponseDistance: { end: 40 } }, { gestureResponseDistance: { end: 40 } }],
] as const)('a page that can be swiped away %s says so for the sheet around it too', async (limit, ofPage, ofSheet) => {
  // Having no parent ends the hook's walk outwards here.
  const sheet = { setOptions: jest.fn(), getParent: () => undefined };
  const page = { setOptions: jest.fn(), getParent: () => sheet } as unknown as NavigationProp<ParamListBase>;
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext, { value: page }, children);
  const { unmount } = await renderHook(() => useSwipeBack(limit), { wrapper });
  expect(jest.mocked(page.setOptions).mock.lastCall?.[0]).toEqual(ofPage);
  expect(sheet.setOptions).toHaveBeenLastCalledWith(ofSheet);
  await unmount();
  // The cleanup has set the freeing options last, such as `gestureEnabled: true` after `false`.
  expect(sheet.setOptions).not.toHaveBeenLastCalledWith(ofSheet);
});

import type { FlatList } from 'react-native';

/** The `ref` of a list whose rows can be dragged, so that a finger still scrolls it. Phones need no help with that. */
export function keepTouchScrolling(_list: Pick<FlatList, 'getScrollableNode'> | null): void {}

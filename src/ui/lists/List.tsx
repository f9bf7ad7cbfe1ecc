/*
 * Wraps `FlatList` so that screens pass plain data and state flags. The content style first gets
 * its room at the foot, then `listBehaviour` turns the props, the presence of rows and the
 * keyboard insets into the props of the native list.
 */
import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useKeyboardInsets } from '../layout/useKeyboardInsets';
import { useRoomAtFoot } from '../layout/useRoomAtFoot';
import { type ListStates, listBehaviour, type Managed } from './listBehaviour';
import { useListPlace } from './useListPlace';

/**
 * The `Managed` props are removed from what callers may pass, and `ListStates` is added in their
 * place.
 */
interface Props<Item> extends Omit<FlatListProps<Item>, Managed>, ListStates {
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  ref?: Ref<FlatList<Item>>;
}

/** A virtualised list with paging, pull to refresh, and its loading, empty and failed states. */
export function List<Item>({ ref, ...props }: Props<Item>) {
  const contentContainerStyle = useRoomAtFoot(props.contentContainerStyle, !props.horizontal);
  // The adjusted style comes after the spread so that it replaces the caller's own. The second
  // argument tells whether there are rows: false for `[]`, true from one item on.
  const behaviour = listBehaviour({ ...props, contentContainerStyle }, props.data.length > 0, useKeyboardInsets());
  const list = useListPlace(ref);
  return <FlatList {...behaviour} ref={list} />;
}

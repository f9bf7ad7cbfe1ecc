import { useState } from 'react';

/** State that a part may change at once by itself, and that follows every change of the owner's value. */
export function useFollowing<Value>(given: Value): [Value, (value: Value) => void] {
  const [state, setState] = useState({ given, own: given });
  const changed = !Object.is(state.given, given);
  if (changed) setState({ given, own: given });
  return [changed ? given : state.own, (own) => setState({ given, own })];
}

/** The few fields of React's tree that its developer tools read too. */
interface Fiber {
  flags: number;
  stateNode: unknown;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
}

declare global {
  /** For each component that was drawn, the element that it stands for. */
  var redrawn: (Element | undefined)[];
}

/** Runs in the page before React does. It sees every redraw, also one that changes nothing on the screen. */
export function watchRedraws(): void {
  const PERFORMED_WORK = 1;
  globalThis.redrawn = [];

  function elementOf(fiber: Fiber | null, way: 'child' | 'return'): Element | undefined {
    if (!fiber) return undefined;
    return fiber.stateNode instanceof Element ? fiber.stateNode : elementOf(fiber[way], way);
  }

  function visit(fiber: Fiber): void {
    if (fiber.flags & PERFORMED_WORK) redrawn.push(elementOf(fiber, 'child') ?? elementOf(fiber, 'return'));
    if (fiber.child === fiber.alternate?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  }

  const onCommitFiberRoot = (_renderer: number, root: { current: Fiber }) => visit(root.current);
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { supportsFiber: true, inject: () => 1, onCommitFiberRoot },
  });
}

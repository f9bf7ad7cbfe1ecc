/*
 * Turns the changes between two sets of styles into calls on a Yoga node. The update in layout.ts
 * hands applyStyles the view's props merged with the native styles, along with the set it applied
 * last. Each name that differs is looked up in one flat table, whose setters check or translate
 * the value before the node gets it. The only state is in the node, so the earlier set must be the
 * one that this node really received.
 */
import {
  Align,
  BoxSizing,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

// How a view's styles reach the layout engine. Those that are left out here only change its looks.

type Length = number | `${number}%` | undefined;
type Value = string | number | undefined;
/**
 * Undefined means that the style is gone, so a setter has to clear it or put the usual value back.
 */
type Setter = (node: Node, value: Value) => void;

/**
 * The keys are the middle parts of style names. Yoga keeps a value for each edge and lets the
 * narrower one win: Left over Horizontal, Horizontal over All.
 */
const EDGES: Record<string, Edge> = {
  '': Edge.All,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Inline: Edge.Horizontal,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  Block: Edge.Vertical,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
};

const ALIGN: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};

/**
 * Undefined passes, so that a removed length is cleared. "50%" and "-2.5%" pass too, while "12px"
 * or "auto" do not.
 */
const isLength = (value: Value): value is Length =>
  value === undefined || typeof value === 'number' || /^-?[\d.]+%$/.test(value);

const length =
  (set: (node: Node, value: Length) => void): Setter =>
  (node, value) => {
    if (isLength(value)) set(node, value);
  };
const lengthOrAuto =
  (set: (node: Node, value: Length | 'auto') => void): Setter =>
  (node, value) => {
    if (value === 'auto' || isLength(value)) set(node, value);
  };
/**
 * Undefined goes on as it is, since Number would make NaN of it.
 */
const number =
  (set: (node: Node, value: number | undefined) => void): Setter =>
  (node, value) =>
    set(node, value === undefined ? undefined : Number(value));
/**
 * A missing or unknown word gives the usual one. It takes ?? because an enum's member can be 0:
 * with ||, the position "static" would become relative.
 */
const word =
  <Word extends number>(words: Record<string, Word>, usual: Word, set: (node: Node, value: Word) => void): Setter =>
  (node, value) =>
    set(node, words[String(value)] ?? usual);

/** "16 / 9" or a number. */
function ratioOf(value: Value): number | undefined {
  if (typeof value !== 'string') return value;
  // "16 / 9" gives 16 and 9, so about 1.78; "1.5" has no second part and is divided by 1.
  const [width = 0, height = 1] = value.split('/').map(Number);
  return width / height;
}

/**
 * With "border" and "Width", the key Left becomes borderLeftWidth, and the empty key borderWidth.
 */
const onEdges = (prefix: string, suffix: string, make: (edge: Edge) => Setter) =>
  Object.fromEntries(Object.entries(EDGES).map(([name, edge]) => [`${prefix}${name}${suffix}`, make(edge)]));
const position = (edge: Edge) => length((node, value) => node.setPosition(edge, value));

const setters: Record<string, Setter> = {
  width: lengthOrAuto((node, value) => node.setWidth(value)),
  height: lengthOrAuto((node, value) => node.setHeight(value)),
  minWidth: length((node, value) => node.setMinWidth(value)),
  minHeight: length((node, value) => node.setMinHeight(value)),
  maxWidth: length((node, value) => node.setMaxWidth(value)),
  maxHeight: length((node, value) => node.setMaxHeight(value)),
  flexBasis: lengthOrAuto((node, value) => node.setFlexBasis(value)),
  flex: number((node, value) => node.setFlex(value)),
  flexGrow: number((node, value) => node.setFlexGrow(value)),
  flexShrink: number((node, value) => node.setFlexShrink(value)),
  aspectRatio: (node, value) => node.setAspectRatio(ratioOf(value)),
  gap: length((node, value) => node.setGap(Gutter.All, value)),
  columnGap: length((node, value) => node.setGap(Gutter.Column, value)),
  rowGap: length((node, value) => node.setGap(Gutter.Row, value)),
  flexDirection: word(
    {
      column: FlexDirection.Column,
      'column-reverse': FlexDirection.ColumnReverse,
      row: FlexDirection.Row,
      'row-reverse': FlexDirection.RowReverse,
    },
    FlexDirection.Column,
    (node, value) => node.setFlexDirection(value),
  ),
  flexWrap: word(
    { nowrap: Wrap.NoWrap, wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse },
    Wrap.NoWrap,
    (node, value) => node.setFlexWrap(value),
  ),
  justifyContent: word(
    {
      'flex-start': Justify.FlexStart,
      center: Justify.Center,
      'flex-end': Justify.FlexEnd,
      'space-between': Justify.SpaceBetween,
      'space-around': Justify.SpaceAround,
      'space-evenly': Justify.SpaceEvenly,
    },
    Justify.FlexStart,
    (node, value) => node.setJustifyContent(value),
  ),
  alignItems: word(ALIGN, Align.Stretch, (node, value) => node.setAlignItems(value)),
  alignSelf: word(ALIGN, Align.Auto, (node, value) => node.setAlignSelf(value)),
  alignContent: word(ALIGN, Align.FlexStart, (node, value) => node.setAlignContent(value)),
  position: word(
    { static: PositionType.Static, relative: PositionType.Relative, absolute: PositionType.Absolute },
    PositionType.Relative,
    (node, value) => node.setPositionType(value),
  ),
  display: word({ flex: Display.Flex, none: Display.None, contents: Display.Contents }, Display.Flex, (node, value) =>
    node.setDisplay(value),
  ),
  overflow: word(
    { visible: Overflow.Visible, hidden: Overflow.Hidden, scroll: Overflow.Scroll },
    Overflow.Visible,
    (node, value) => node.setOverflow(value),
  ),
  boxSizing: word(
    { 'border-box': BoxSizing.BorderBox, 'content-box': BoxSizing.ContentBox },
    BoxSizing.BorderBox,
    (node, value) => node.setBoxSizing(value),
  ),
  ...onEdges('margin', '', (edge) => lengthOrAuto((node, value) => node.setMargin(edge, value))),
  ...onEdges('padding', '', (edge) => length((node, value) => node.setPadding(edge, value))),
  ...onEdges('border', 'Width', (edge) => number((node, value) => node.setBorder(edge, value))),
  ...onEdges('inset', '', position),
  left: position(Edge.Left),
  top: position(Edge.Top),
  right: position(Edge.Right),
  bottom: position(Edge.Bottom),
  start: position(Edge.Start),
  end: position(Edge.End),
};

export type Styles = Record<string, unknown>;

/**
 * Props also hold functions, objects and null. They all count as not given, so a new object on
 * each render causes no call.
 */
const usable = (value: unknown): Value => (typeof value === 'number' || typeof value === 'string' ? value : undefined);

/** Sets what differs from what the node has. */
export function applyStyles(node: Node, styles: Styles, held: Styles = {}): void {
  // The earlier names are needed too: going from width 10 and flex 1 to width 10 alone, flex is
  // found only there, and is set to undefined.
  for (const name of new Set([...Object.keys(held), ...Object.keys(styles)])) {
    const value = usable(styles[name]);
    // Props without a setter, such as color, end here.
    if (value !== usable(held[name])) setters[name]?.(node, value);
  }
}

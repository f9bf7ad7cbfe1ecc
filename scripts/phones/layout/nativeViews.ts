import type { Device, Frame } from '../devices';
import type { ViewNode } from '../views';
import type { Styles } from './styles';

// What the native side gives to some views besides their styles.

/** Those of the system that have a size of their own. */
const SIZES: Record<string, { width?: number; height: number }> = {
  RCTSwitch: { width: 51, height: 31 },
  AndroidSwitch: { width: 52, height: 32 },
  RNCSlider: { height: 40 },
};

/** Drawn elsewhere, or by nobody. */
const NOT_HERE = /HeaderConfig|InputAccessory/;

/** Android's theme gives its text fields a padding, on each side where the app asks for none. */
const FIELD_PADDING = { Left: 4, Top: 10, Right: 4, Bottom: 11 };

function fieldPadding({ props }: ViewNode): Styles {
  const isGiven = (side: string) => {
    const axis = side === 'Left' || side === 'Right' ? ['Horizontal', 'Inline'] : ['Vertical', 'Block'];
    return ['', side, ...axis].some((name) => props[`padding${name}`] != null);
  };
  const missing = Object.entries(FIELD_PADDING).filter(([side]) => !isGiven(side));
  return Object.fromEntries(missing.map(([side, value]) => [`padding${side}`, value]));
}

export function nativeStyles(view: ViewNode): Styles | undefined {
  if (NOT_HERE.test(view.name)) return { display: 'none' };
  if (view.name === 'AndroidTextInput') return fieldPadding(view);
  const size = SIZES[view.name];
  return size && view.props.height == null ? size : undefined;
}

/** The place of what the system presents over the whole window, wherever it stands among the views. */
export function ownFrame({ name, props }: ViewNode, { window, sheetTop = 0 }: Device): Frame | undefined {
  if (/ModalHostView|FullWindowOverlay/.test(name)) return window;
  // Only iPhones present a modal screen so. On Android it stays inside its stack.
  if (name !== 'RNSModalScreen') return undefined;
  const isSheet = props.stackPresentation === 'modal' || props.stackPresentation === 'pageSheet';
  return isSheet ? { ...window, y: sheetTop, height: window.height - sheetTop } : window;
}

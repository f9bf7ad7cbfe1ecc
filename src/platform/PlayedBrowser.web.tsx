/*
 * Shows an address in a WebView below a bar with its host and a button for leaving. `shouldLoad`
 * goes on to the WebView unchanged, so the caller decides there.
 */
import type { CSSProperties } from 'react';
import { WebView } from './WebView';

interface Props {
  /**
   * Must be a full address with its scheme: `new URL` throws on anything else, and would do so
   * during drawing.
   */
  address: string;
  shouldLoad: (address: string) => boolean;
  onCancel: () => void;
}

const CANCEL = 'Cancel';

/** Stands in for the system's own browser, which has texts of its own. */
export const PlayedBrowser = ({ address, shouldLoad, onCancel }: Props) => (
  <div style={css.page}>
    <div style={css.bar}>
      <button type="button" style={css.button} onClick={onCancel}>
        {CANCEL}
      </button>
      <span>{new URL(address).host}</span>
    </div>
    <WebView source={{ uri: address }} label="Page" shouldLoad={shouldLoad} />
  </div>
);

const css = {
  page: { display: 'flex', flexDirection: 'column', height: '100%', font: '15px system-ui, sans-serif' },
  bar: { display: 'flex', alignItems: 'center', gap: 8, padding: 4, borderBottom: '1px solid #0002' },
  button: { minHeight: 44, padding: '0 12px', border: 0, background: 'none', font: 'inherit', color: '#1f4fd8' },
} satisfies Record<string, CSSProperties>;

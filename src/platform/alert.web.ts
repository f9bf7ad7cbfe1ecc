/*
 * Draws alerts in the browser as modal dialog elements built by hand. The drawing is wrapped in
 * askOnce, so the buttons that arrive here already answer for whoever asked the same thing at the
 * same time.
 */
import type * as Phone from './alert';
import { askOnce, harmlessOf } from './askOnce';

let look: Phone.AlertLook = { accent: '#1f4fd8', danger: '#b3261e' };

/**
 * The look is read while a dialog is being built, so an alert that is already open keeps its old
 * colours and font.
 */
export const setAlertLook: typeof Phone.setAlertLook = (given) => {
  look = given;
};

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, css: string, text = '') {
  const created = document.createElement(tag);
  created.style.cssText = css;
  created.textContent = text;
  return created;
}

export const showAlert: typeof Phone.showAlert = askOnce((title, message = '', buttons) => {
  const dialog = element(
    'dialog',
    'box-sizing:border-box;width:min(312px,86vw);padding:22px 22px 10px;border:0;border-radius:20px;outline:0;' +
      'color:#17181c;box-shadow:0 12px 48px #0004;overflow-wrap:anywhere',
  );
  dialog.style.fontFamily = `${look.fontFamily ?? 'system-ui'}, system-ui, sans-serif`;
  dialog.setAttribute('role', 'alertdialog');
  // The title may be empty but not absent, hence `||`: with an empty title the message names the
  // dialog for screen readers.
  dialog.setAttribute('aria-label', title || message);
  if (title) dialog.append(element('h2', 'margin:0 0 8px;font-size:18px;line-height:24px', title));
  if (message)
    dialog.append(element('p', 'margin:0;font-size:15px;line-height:21px;white-space:pre-line', message.trim()));

  // The dialog is gone before onPress runs, so a handler that shows another alert does not leave
  // this one beneath it. Undefined comes from Escape when there are several buttons and none is a
  // cancel; the alert then stays open.
  const choose = (button: Phone.AlertButton | undefined) => {
    if (!button) return;
    dialog.close();
    dialog.remove();
    button.onPress?.();
  };
  const row = element('div', 'display:flex;flex-wrap:wrap;justify-content:flex-end;margin:12px -10px 0');
  for (const button of buttons) {
    const control = element(
      'button',
      'min-height:44px;padding:0 14px;border:0;border-radius:12px;background:none;font:inherit;font-size:15px;' +
        'font-weight:700;cursor:pointer',
      button.text,
    );
    control.style.color = button.style === 'destructive' ? look.danger : look.accent;
    control.onclick = () => choose(button);
    row.append(control);
  }
  dialog.append(row);

  // Escape takes the harmless way out, if there is one, and never reaches the screen below.
  dialog.onkeydown = (event) => {
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    choose(harmlessOf(buttons));
  };
  // The browser's own cancel would close the dialog without running any onPress, and the caller
  // would wait forever.
  dialog.oncancel = (event) => event.preventDefault();

  // showModal throws on an element that is not in the document, so this comes first.
  document.body.append(dialog);
  dialog.showModal();
});

import type * as Phone from './selectOnFocus';

// react-native-web selects from a timer. On a busy page that comes after the first key, which the second then replaces.
export const selectOnFocus: typeof Phone.selectOnFocus = ({ onFocus }) => ({
  onFocus(event) {
    const field: unknown = event.target;
    if (field instanceof HTMLInputElement) field.select();
    onFocus?.(event);
  },
});

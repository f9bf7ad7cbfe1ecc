import { View } from 'react-native';
import type * as Phone from './Slider';

/** The browser's own range input, which keyboards and screen readers already know. */
export const Slider: typeof Phone.Slider = (props) => {
  const { label, value, min, max, step = 1, color, disabled, valueText, style, onChange, onRelease } = props;
  return (
    <View style={[{ height: 40, alignSelf: 'stretch' }, style]}>
      <input
        type="range"
        aria-label={label}
        aria-valuetext={valueText}
        step={step}
        {...{ value, min, max, disabled }}
        ref={(input) => {
          // React's `onChange` is the browser's "input"; the browser's own "change" comes when the thumb is let go.
          if (input) input.onchange = () => onRelease?.(input.valueAsNumber);
        }}
        style={{ flex: 1, width: '100%', margin: 0, accentColor: color, cursor: 'pointer' }}
        onChange={(event) => onChange(event.target.valueAsNumber)}
      />
    </View>
  );
};

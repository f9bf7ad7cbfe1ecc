import { View } from 'react-native';
import type * as Phone from './Slider';

/** The browser's own range input, which keyboards and screen readers already know. */
export const Slider: typeof Phone.Slider = ({ label, color, valueText, style, onChange, step = 1, ...range }) => (
  <View style={[{ height: 40, alignSelf: 'stretch' }, style]}>
    <input
      type="range"
      aria-label={label}
      aria-valuetext={valueText}
      step={step}
      {...range}
      style={{ flex: 1, width: '100%', margin: 0, accentColor: color, cursor: 'pointer' }}
      onChange={(event) => onChange(event.target.valueAsNumber)}
    />
  </View>
);

import { View } from 'react-native';
import { DateField } from './form/DateField';
import { PickerField } from './form/PickerField';
import { RadioField } from './form/RadioField';
import { InfoField, TextField } from './form/TextField';
import type { ChoiceValue, FormInputProps } from './form/types';

/** The field of the app's forms, filled or underlined. It holds no value and never validates: its owner does both. */
export function FormInput<Value extends ChoiceValue = string, Id = unknown>(props: FormInputProps<Value, Id>) {
  return <View style={props.containerStyle}>{fieldOf(props)}</View>;
}

function fieldOf<Value extends ChoiceValue, Id>(props: FormInputProps<Value, Id>) {
  switch (props.mode) {
    case 'picker':
      return <PickerField {...props} />;
    case 'date':
      return <DateField {...props} />;
    case 'radio':
      return <RadioField {...props} />;
    case 'info':
      return <InfoField {...props} />;
    default:
      return <TextField {...props} />;
  }
}

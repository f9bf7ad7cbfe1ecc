import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Day } from '@/lib/days';
import type { IconSource } from '../../images/Icon';
import type { TextInputProps } from '../TextInput';

export type ChoiceValue = string | number;

/** One of the app's pictures, a picture's address, or SVG markup. */
export type FieldIcon = IconSource | { uri: string } | { xml: string };

export interface FieldProps {
  /** Names the field for screen readers, unless there is a `label`. */
  placeholder?: string;
  /** Reports a visit: the focus has left the input, or the sheet has been opened. */
  onBlur?: () => void;
  /** `errorText` shows only once the member has visited the field, and only in text and info modes. */
  touched?: boolean;
  errorText?: string;
  disabled?: boolean;
  /** A plain row with a line under it, in place of the grey box. */
  underlined?: boolean;
  /** Drawn after the icon in the underlined look. */
  label?: string;
  icon?: FieldIcon;
  iconWidth?: number;
  iconHeight?: number;
  iconStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  inputFieldStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

type InputSettings = Pick<
  TextInputProps,
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoFocus'
  | 'secureTextEntry'
  | 'maxLength'
  | 'onSubmitEditing'
  | 'doneBar'
>;

/** A trailing icon is decoration, or a button with a name. */
type RightIcon = { rightIcon?: FieldIcon } & (
  | { onPressRightIcon?: undefined }
  | { onPressRightIcon: () => void; rightIconLabel: string }
);

export type TextFieldProps = FieldProps &
  InputSettings &
  RightIcon & {
    mode?: 'text';
    value?: string | number | null;
    /** Stands after a value. */
    unit?: string;
    onChangeText?: (text: string) => void;
  };

export interface InfoFieldProps extends FieldProps {
  mode: 'info';
  infoText: string;
}

export interface DateFieldProps extends FieldProps {
  mode: 'date';
  value?: Day | null;
  /** No day to come, and when empty it opens at a likely age. */
  isBirthday?: boolean;
  min?: Day;
  max?: Day;
  onChangeText?: (day: Day) => void;
}

export interface PickerFieldProps<Value, Id> extends FieldProps {
  mode: 'picker';
  value?: NoInfer<Value> | '' | null;
  pickerValues: readonly { id: Id; value: Value; title: string }[];
  onChangeText?: (value: NoInfer<Value>) => void;
  /** After `onChangeText`, in the filled look. */
  onConfirm?: (id: NoInfer<Id>) => void;
  /** A tap beside the sheet closes it. Unless told, only in the underlined look. */
  closeOnBackdrop?: boolean;
}

export interface RadioFieldProps<Value> extends FieldProps {
  mode: 'radio';
  value?: NoInfer<Value> | '' | null;
  radioValues: readonly { value: Value; title: string }[];
  onChangeText?: (value: NoInfer<Value>) => void;
  radioStyle?: StyleProp<ViewStyle>;
}

export type FormInputProps<Value, Id> =
  TextFieldProps | InfoFieldProps | DateFieldProps | PickerFieldProps<Value, Id> | RadioFieldProps<Value>;

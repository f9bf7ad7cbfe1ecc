import { useRef, useState } from 'react';
import { strings } from '@/i18n/strings';
import type { FormHandle } from '@/store/types';
import { errorsOf, type FormValues, type Rules } from './rules';

/** What `SimpleInput` and `FormInput` need of their owner. */
export interface FieldState {
  value: string;
  touched: boolean;
  errorText: string | undefined;
  onChangeText: (text: string) => void;
  onBlur: () => void;
}

export interface Form<Values> {
  values: Values;
  /** True until the first change, visit or submit, so that a fresh form's button can be pressed. */
  valid: boolean;
  submitting: boolean;
  status: 'ok' | undefined;
  /** For the action that the form sends. */
  handle: FormHandle;
  field(name: keyof Values): FieldState;
  /** Shows every error, and runs the action if there is none and no earlier one is still submitting. */
  submit(action: (values: Values) => unknown): void;
}

interface Options {
  validateAtStart?: boolean;
  /** For a form that edits what is stored: after a save, going back to `initial` would show the old values. */
  keepValues?: boolean;
}

/** The state of a form of texts. */
export function useForm<Values extends FormValues>(
  initial: Values,
  rules: Rules<NoInfer<Values>> = {},
  { validateAtStart = false, keepValues = false }: Options = {},
): Form<Values> {
  const fresh = { values: initial, touched: [] as (keyof Values)[], validated: validateAtStart };
  const [{ values, touched, validated }, setState] = useState(fresh);
  const [status, setStatus] = useState<'ok'>();
  const [submitting, setSubmitting] = useState(false);
  // State alone would let two presses through before the next drawing.
  const underWay = useRef(false);

  const errors = errorsOf(values, rules);
  const faultless = Object.keys(errors).length === 0;
  const touch = (names: (keyof Values)[]) =>
    setState((state) => ({ ...state, touched: [...new Set([...state.touched, ...names])], validated: true }));

  return {
    values,
    valid: faultless || !validated,
    submitting,
    status,
    handle: {
      setStatus,
      setSubmitting(on) {
        underWay.current = on;
        setSubmitting(on);
      },
      resetForm() {
        setState((state) => (keepValues ? { ...fresh, values: state.values } : fresh));
        setStatus(undefined);
      },
    },
    field(name) {
      const error = errors[name];
      return {
        value: values[name] ?? '',
        touched: touched.includes(name),
        errorText: error && strings(error),
        onChangeText: (text) =>
          setState((state) => ({ ...state, values: { ...state.values, [name]: text }, validated: true })),
        onBlur: () => touch([name]),
      };
    },
    submit(action) {
      touch(Object.keys(values));
      if (faultless && !underWay.current) action(values);
    },
  };
}

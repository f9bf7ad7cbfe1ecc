import { useState } from 'react';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { errorsOf, type FormValues, type Rules, textOf } from './rules';

/** What `SimpleInput` and `FormInput` need of their owner. */
export interface FieldState<Value = string> {
  value: Value;
  touched: boolean;
  errorText: string | undefined;
  onChangeText: (text: string) => void;
  onBlur: () => void;
}

export interface Form<Values> {
  values: Values;
  /** Whether a value differs from what the form began with, or last sent. */
  changed: boolean;
  /** True until the first change, visit or submit, so that a fresh form's button can be pressed. */
  valid: boolean;
  submitting: boolean;
  /** It has been sent, and is unchanged since. */
  submitted: boolean;
  field<Name extends keyof Values>(name: Name): FieldState<Values[Name]>;
  /**
   * Shows every error, and sends the values if there is none and no earlier press is still under way. What `send`
   * gives, or promises, is true when they are saved. Otherwise the member keeps what they typed. `typed` holds only
   * the values that they have changed.
   */
  submit(send: (values: Values, typed: Partial<Values>) => unknown): void;
}

interface Options {
  validateAtStart?: boolean;
  /** Takes over what a reload of the edited record brings in `initial`. What the member has typed stays. */
  follow?: boolean;
}

/** As texts, so that a stored 172 and a typed "172" are the same. */
const isChanged = <Values extends FormValues>(one: Values, other: Values, name: keyof Values & string) =>
  textOf(one[name]) !== textOf(other[name]);

const changesOf = <Values extends FormValues>(start: Values, values: Values, underWay = start) =>
  Object.fromEntries(
    Object.entries(values).filter(([name]) => isChanged(start, values, name) && isChanged(underWay, values, name)),
  ) as Partial<Values>;

const differ = <Values extends FormValues>(one: Values, other: Values) =>
  Object.keys(one).some((name) => isChanged(one, other, name));

/** The state of a form. */
export function useForm<Values extends FormValues>(
  initial: Values,
  rules: Rules<NoInfer<Values>> = {},
  { validateAtStart = false, follow = false }: Options = {},
): Form<Values> {
  const fresh = (values: Values) => ({
    start: values,
    /** While they are on their way. The reload after a save may write them otherwise. */
    underWay: undefined as Values | undefined,
    values,
    touched: [] as (keyof Values)[],
    validated: validateAtStart,
  });
  const [{ start, underWay = start, values, touched, validated }, setState] = useState(() => fresh(initial));
  const [sent, setSent] = useState(false);
  const [followed, setFollowed] = useState(initial);
  if (follow && differ(followed, initial)) {
    setFollowed(initial);
    setState((state) => ({ ...state, start: initial, values: { ...initial, ...changesOf(start, values, underWay) } }));
  }

  const errors = errorsOf(values, rules);
  const faultless = Object.keys(errors).length === 0;
  const changed = differ(start, values);
  const touch = (names: (keyof Values)[]) =>
    setState((state) => ({ ...state, touched: [...new Set([...state.touched, ...names])], validated: true }));

  const sending = useSubmit(async (send: Parameters<Form<Values>['submit']>[0]) => {
    setState((state) => ({ ...state, underWay: values }));
    const saved = (await send(values, changesOf(start, values))) === true;
    // A reload meanwhile has brought what the service holds now.
    setState((state) => ({
      ...state,
      underWay: undefined,
      start: saved && state.start === start ? values : state.start,
    }));
    if (saved) setSent(true);
  });

  return {
    values,
    changed,
    valid: faultless || !validated,
    submitting: sending.busy,
    submitted: sent && !changed,
    field(name) {
      const error = errors[name];
      return {
        value: values[name],
        touched: touched.includes(name),
        errorText: error && strings(error),
        onChangeText: (text) =>
          setState((state) => ({ ...state, values: { ...state.values, [name]: text }, validated: true })),
        onBlur: () => touch([name]),
      };
    },
    submit(send) {
      touch(Object.keys(values));
      if (faultless) void sending.run(send);
    },
  };
}

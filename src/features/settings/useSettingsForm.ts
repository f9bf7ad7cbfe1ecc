import { useState } from 'react';
import type { PreferenceValues } from '@/api/user/records';
import type { TextKey } from '@/i18n/types';
import { useSubmit } from '@/lib/useSubmit';
import { updateUserPreferences } from '@/store/home/user/account';
import { selectUser } from '@/store/home/user/selectors';
import type { HeldUser } from '@/store/home/user/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type Errors<Values> = Partial<Record<keyof Values, TextKey>>;

interface Options<Values> {
  /** The starting values, in the order in which they are sent. */
  read: (user: HeldUser) => Values;
  /** Starts over whenever the user's record brings other values. */
  follow?: boolean;
  validate?: (values: Values) => Errors<Values>;
  /** For values that are sent in another form than they are held in. */
  toSaved?: (values: Values) => PreferenceValues;
  /** After a save, however it went. */
  onEnd?: () => void;
}

/** Compared as texts, so that a stored 172 and a typed "172" are the same. */
const differ = (one: PreferenceValues, other: PreferenceValues) =>
  Object.keys(one).some((name) => String(one[name] ?? '') !== String(other[name] ?? ''));

const fresh = <Values>(start: Values) => ({ start, values: start, touched: [] as (keyof Values)[], checked: false });

/** The state of a form that edits the member's record. */
export function useSettingsForm<Values extends PreferenceValues>(options: Options<Values>) {
  const { read, validate } = options;
  const dispatch = useAppDispatch();
  const stored = read(useAppSelector(selectUser));
  const [form, setForm] = useState(() => fresh(stored));
  const [hasSaved, setHasSaved] = useState(false);

  const [followed, setFollowed] = useState(stored);
  if (options.follow && differ(followed, stored)) {
    setFollowed(stored);
    setForm(fresh(stored));
  }

  const { values } = form;
  const errors: Errors<Values> = validate?.(values) ?? {};
  const isValid = !Object.values(errors).some(Boolean);
  const isChanged = differ(form.start, values);

  const save = useSubmit(async () => {
    setForm((held) => ({ ...held, touched: Object.keys(values), checked: true }));
    if (!isValid) return;
    const currentUser = () => dispatch((_dispatch, getState) => selectUser(getState()));
    const before = currentUser();
    if (await dispatch(updateUserPreferences(options.toSaved?.(values) ?? values))) {
      // When the reload has failed, what was sent is still what the service holds.
      setForm(fresh(currentUser() === before ? values : read(currentUser())));
      setHasSaved(true);
    }
    options.onEnd?.();
  });

  return {
    values,
    isChanged,
    saving: save.busy,
    isSaved: hasSaved && !isChanged,
    /** A form that nobody has touched is not held to its rules yet. */
    isBlocked: form.checked && !isValid,
    save: save.run,
    errorOf: (name: keyof Values) => (form.touched.includes(name) ? errors[name] : undefined),
    change: (name: keyof Values, value: string) =>
      setForm((held) => ({ ...held, values: { ...held.values, [name]: value }, checked: true })),
    leave: (name: keyof Values) => setForm((held) => ({ ...held, touched: [...held.touched, name], checked: true })),
  };
}

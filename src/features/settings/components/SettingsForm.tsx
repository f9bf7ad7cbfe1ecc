import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { PreferenceValues } from '@/api/user/records';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { strings } from '@/i18n/strings';
import { useSpoken } from '@/platform/useSpoken';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserPreferences } from '@/store/user/account';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import type { HeldUser } from '@/store/user/state';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { type FormValues, type Rules, textOf } from '@/ui/form/rules';
import { type Form, useForm } from '@/ui/form/useForm';
import { FormScreen } from '@/ui/layout/FormScreen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';

interface Props<Values> {
  title: string;
  /** What it edits of the member's record. */
  valuesOf: (user: HeldUser) => Values;
  rules?: Rules<Values>;
  /** For values that are sent in another form than they are held in. */
  toSaved?: (values: Values) => PreferenceValues;
  onSaved?: () => void;
  children: (form: Form<Values>) => ReactNode;
}

/**
 * The frame of the settings forms: a back control that asks before changes are dropped, and the save button. Without
 * the member's record there is no form, since it would save blanks over what is stored.
 */
export function SettingsForm<Values extends FormValues>(props: Props<Values>) {
  const { title, valuesOf, rules, toSaved = (values) => values, onSaved, children } = props;
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const form = useForm(valuesOf(user), rules, { follow: true });
  // Another phone may have changed the record meanwhile.
  const record = useLoad(() => dispatch(loadUser()).then(({ id }) => id !== undefined));
  useReturn(record.onRefresh);
  useDiscardQuestion(form.changed, form.submitting);

  const state = form.submitting ? 'saving' : form.submitted ? 'saved' : 'save';
  const text = strings(`home.account.save_button.${state}`);
  const spoken = useSpoken(form.submitted ? text : undefined);
  const left = useLeftBehind<FormValues>(title);
  const takeUp = useEffectEvent(() => {
    for (const [name, value] of Object.entries(left.typed ?? {})) form.field(name).onChangeText(textOf(value));
  });
  useEffect(() => takeUp(), []);
  const save = () =>
    form.submit(async (_values, typed) => {
      const saved = await dispatch(updateUserPreferences((latest) => toSaved({ ...valuesOf(latest), ...typed })));
      if (saved) onSaved?.();
      else left.leave(typed);
      return saved;
    });

  if (user.id === undefined) {
    return (
      <FormScreen title={title}>
        {record.failed ? <FailedState onRetry={record.onRefresh} /> : <LoadingState />}
      </FormScreen>
    );
  }

  return (
    <FormScreen
      title={title}
      footer={
        <View {...spoken}>
          <GradientButton
            size="large"
            icon={form.submitted ? 'checkmark' : undefined}
            text={text}
            busy={form.submitting}
            disabled={!form.valid}
            onPress={form.submitted ? undefined : save}
          />
        </View>
      }
    >
      {children(form)}
    </FormScreen>
  );
}

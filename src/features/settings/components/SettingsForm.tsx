import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { PreferenceValues } from '@/api/user/records';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { strings } from '@/i18n/strings';
import { onAppStateChange } from '@/platform/appState';
import { useSpoken } from '@/platform/useSpoken';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserPreferences } from '@/store/user/account';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { type FormValues, textOf } from '@/ui/form/rules';
import type { Form } from '@/ui/form/useForm';
import { FormScreen } from '@/ui/layout/FormScreen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';

interface Props<Values> {
  title: string;
  /** Over values of the member's record. */
  form: Form<Values>;
  /** For values that are sent in another form than they are held in. */
  toSaved?: (values: Values) => PreferenceValues;
  onSaved?: () => void;
  children: ReactNode;
}

/**
 * The frame of the settings forms: a back control that asks before changes are dropped, and the save button. Without
 * the member's record there is no form, since it would save blanks over what is stored.
 */
export function SettingsForm<Values extends FormValues>(props: Props<Values>) {
  const { title, form, toSaved = (values) => values, onSaved, children } = props;
  const dispatch = useAppDispatch();
  const isMissing = useAppSelector((state) => selectUser(state).id === undefined);
  const record = useLoad(isMissing ? () => dispatch(loadUser()).then(({ id }) => id !== undefined) : null);
  // Another phone may have changed the record meanwhile, and a save sends all of it.
  useEffect(() => onAppStateChange((state) => state === 'active' && dispatch(loadUser())), [dispatch]);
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
    form.submit(async (values) => {
      const saved = await dispatch(updateUserPreferences(toSaved(values)));
      if (saved) onSaved?.();
      else left.leave(values);
      return saved;
    });

  if (isMissing) {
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
      {children}
    </FormScreen>
  );
}

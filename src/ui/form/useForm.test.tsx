/*
 * Takes a form through typing, sending and reloading, with saves that stay pending until the test
 * answers them. `openForm` renders the hook, and its `form` reads the latest result, so it has to
 * be called again after each step.
 */
import { act, renderHook } from '@testing-library/react-native';
import { required } from './rules';
import { useForm } from './useForm';

const rules = { name: [required('failed')] };

async function openForm() {
  // Each render passes a new object, but the hook compares the values as texts, so only another
  // name counts as a reload.
  const { result, rerender } = await renderHook(
    ({ name }: { name: string }) => useForm({ name, height: 172 }, rules, { follow: true }),
    { initialProps: { name: 'Al' } },
  );
  const type = (text: string) => act(() => result.current.field('name').onChangeText(text));
  return { form: () => result.current, type, reload: (name: string) => rerender({ name }) };
}

test('a form sends faultless values once, and counts as submitted only when they are saved', async () => {
  const { form, type } = await openForm();
  const answers: ((saved: boolean) => void)[] = [];
  const send = jest.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)));
  const press = () => act(() => form().submit(send));

  await type('');
  await press();
  expect(send).not.toHaveBeenCalled();
  expect(form().field('name')).toMatchObject({ touched: true, errorText: 'Failed' });

  await type('Alex');
  await press();
  // The first save has no answer yet, so this press must add no call.
  await press();
  expect(send.mock.calls).toEqual([[{ name: 'Alex', height: 172 }, { name: 'Alex' }]]);
  expect(form().submitting).toBe(true);
  await act(async () => answers[0]?.(false));
  expect(form()).toMatchObject({ submitting: false, submitted: false, changed: true, values: { name: 'Alex' } });

  await press();
  await type('Alexa');
  // The save makes "Alex" the new start, while the field holds "Alexa" by now.
  await act(async () => answers[1]?.(true));
  expect(form()).toMatchObject({ submitted: false, changed: true, values: { name: 'Alexa' } });
  await type('Alex');
  expect(form()).toMatchObject({ submitted: true, changed: false });
});

test('a form follows its record, but never over what is being typed', async () => {
  const { form, type, reload } = await openForm();
  await reload('Robin');
  expect(form()).toMatchObject({ changed: false, values: { name: 'Robin' } });

  await type(' alex ');
  let answer = (_saved: boolean) => {};
  await act(() => form().submit(() => new Promise<boolean>((resolve) => (answer = resolve))));
  // The name still equals what is under way, so it does not count as typed and the reloaded "Alex"
  // replaces " alex ".
  await reload('Alex');
  expect(form().values.name).toBe('Alex');
  await type('Alexa');
  await reload('Alex B');
  // The reloads have replaced the start that this save set out from, so its values do not become
  // the new one and "Alexa" still differs from "Alex B".
  await act(async () => answer(true));
  expect(form()).toMatchObject({ submitted: false, changed: true, values: { name: 'Alexa' } });
});

/*
 * Shows the form fields in their looks and states, many of them tied to one `form` object.
 * `change` makes the handler that writes a field and reports it, and `bound` pairs that handler
 * with the current value. Fields tied to the same key move together: both level pickers, for
 * example, or the date row and the birthday. The lap steppers share `laps` in the same way.
 */
import { useState } from 'react';
import { DateRow } from '@/ui/fields/DateRow';
import { FilterChips } from '@/ui/fields/FilterChips';
import { FormInput } from '@/ui/fields/FormInput';
import { SearchField } from '@/ui/fields/SearchField';
import { SimpleInput } from '@/ui/fields/SimpleInput';
import { Stepper } from '@/ui/fields/Stepper';
import { ControlRow, ValueRow } from '@/ui/fields/ValueRow';
import { edgeToEdge, Group, KitPage } from './KitPage';

/**
 * The id is the place in the list, counted from 0. 'Regular' becomes id 2 with the value
 * 'regular', which is what `form.level` starts with, so the lower-case value has to match the
 * state.
 */
const levels = ['Beginner', 'Returning', 'Regular', 'Advanced', 'Athlete'].map((title, id) => ({
  id,
  title,
  value: title.toLowerCase(),
}));
const units = [
  { value: 'kg', title: 'Kilograms' },
  { value: 'lb', title: 'Pounds' },
];

/**
 * The title doubles as the value, so renaming 'All' here means changing the first value of
 * `filter` too.
 */
const filters = ['All', 'My templates', 'Bought workouts', 'Shared'].map((title) => ({ value: title, title }));

export function FieldsPage() {
  // All values are strings, dates included, so one `change` can serve every field. An empty string
  // stands for a field not filled in yet.
  const [form, setForm] = useState({
    search: '',
    name: 'Alex',
    level: 'regular',
    born: '1990-03-14',
    starts: '',
    unit: 'kg',
    code: '',
    email: '',
  });
  const [filter, setFilter] = useState('All');
  // Shared by three steppers. Only the one in the form rows passes limits, 1 to 99; the others
  // leave them to `Stepper`.
  const [laps, setLaps] = useState(3);
  const [report, setReport] = useState('');
  // Called with a field name first, it returns the handler for that field. `change('unit')('lb')`
  // stores 'lb' under `unit`, keeps the other fields and reports "unit: lb". It copies the form of
  // the current render, so it counts on one field changing at a time.
  const change = (field: keyof typeof form) => (value: string) => {
    setForm({ ...form, [field]: value });
    setReport(`${field}: ${value}`);
  };
  // Meant to be spread into an input. `keyof` ties the name to the form, so a misspelled field
  // fails the type check.
  const bound = (field: keyof typeof form) => ({ value: form[field], onChangeText: change(field) });

  // Inputs without `bound` or a handler, such as Weight and Password, leave `form` and the report
  // alone. The promotion code reports twice in different words: "code: ..." while typing and
  // "sent: ..." when its icon is pressed. The birthday's `max` is less than a month after the
  // chosen date, so the limit is close by in the picker.
  return (
    <KitPage title="Fields" report={report}>
      <Group title="Search">
        <SearchField placeholder="Find a class" text={form.search} onChangeText={change('search')} />
      </Group>
      <Group title="Filters" style={edgeToEdge}>
        <FilterChips filters={filters} value={filter} onChange={setFilter} />
      </Group>
      <Group title="Rows of a form">
        <ValueRow icon="duration" label="Time" value="1h 00m" onPress={() => setReport('Time')} />
        <ValueRow icon="distance" label="Distance" onPress={() => setReport('Distance')} />
        <ValueRow icon="workouts" label="Exercises (4)" opens onPress={() => setReport('Exercises')} />
        <DateRow value={form.born} onChange={change('born')} />
        <ControlRow icon="repeat" label="Laps">
          <Stepper label="Laps" value={laps} onChange={setLaps} min={1} max={99} />
        </ControlRow>
      </Group>
      <Group title="Steppers">
        <Stepper label="Laps" value={laps} onChange={setLaps} look="large" unit="laps" />
        <Stepper label="Laps" value={laps} onChange={setLaps} look="framed" />
      </Group>
      <Group title="Filled">
        <FormInput {...bound('name')} placeholder="Name" icon="account_name" />
        <FormInput placeholder="Weight" icon="account_weight" touched errorText="Enter your weight" />
        <FormInput {...bound('level')} mode="picker" placeholder="Level" pickerValues={levels} />
        <FormInput {...bound('level')} mode="picker" placeholder="Experience" icon="level" pickerValues={levels} />
        <FormInput {...bound('born')} mode="date" placeholder="Birthday" icon="account_birthday" max="1990-04-10" />
        <FormInput {...bound('starts')} mode="date" placeholder="Start date" icon="calendar" />
        <FormInput mode="info" icon="info" infoText="Only you can see your weight." />
        <FormInput {...bound('unit')} mode="radio" placeholder="Unit" radioValues={units} />
        <FormInput placeholder="Member number" value="204 118" icon="membership" disabled />
      </Group>
      <Group title="Underlined">
        <FormInput underlined disabled label="Profile" icon="account" value="Alex" rightIcon="disclosure_small" />
        <FormInput
          {...bound('code')}
          underlined
          placeholder="Promotion code"
          rightIcon="send_arrow"
          rightIconLabel="Send code"
          onPressRightIcon={() => setReport(`sent: ${form.code}`)}
        />
      </Group>
      <Group title="Sign-in">
        <SimpleInput {...bound('email')} placeholder="E-mail" keyboardType="email-address" />
        <SimpleInput
          placeholder="Password"
          defaultValue="abc"
          secureTextEntry
          touched
          errorText="At least 8 characters"
        />
      </Group>
      <Group title="Sign-in, dark" dark>
        <SimpleInput dark placeholder="User name" />
        <SimpleInput dark placeholder="Your e-mail" defaultValue="alex@" touched errorText="Not a valid address" />
      </Group>
    </KitPage>
  );
}

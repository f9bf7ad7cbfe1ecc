import { useState } from 'react';
import { FormInput } from '@/ui/fields/FormInput';
import { SearchField } from '@/ui/fields/SearchField';
import { SimpleInput } from '@/ui/fields/SimpleInput';
import { Group, KitPage } from './KitPage';

const levels = ['Beginner', 'Returning', 'Regular', 'Advanced', 'Athlete'].map((title, id) => ({
  id,
  title,
  value: title.toLowerCase(),
}));
const units = [
  { value: 'kg', title: 'Kilograms' },
  { value: 'lb', title: 'Pounds' },
];

export function FieldsPage() {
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
  const [report, setReport] = useState('');
  const change = (field: keyof typeof form) => (value: string) => {
    setForm({ ...form, [field]: value });
    setReport(`${field}: ${value}`);
  };
  const bound = (field: keyof typeof form) => ({ value: form[field], onChangeText: change(field) });

  return (
    <KitPage title="Fields" report={report}>
      <Group title="Search">
        <SearchField
          placeholder="Find a class"
          text={form.search}
          onChangeText={change('search')}
          onClear={() => change('search')('')}
        />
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

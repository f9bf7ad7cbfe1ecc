import { type ComponentProps, type ReactNode, useRef } from 'react';
import type { TextInput } from 'react-native';
import { strings } from '@/i18n/strings';
import { SimpleInput } from '@/ui/fields/SimpleInput';
import type { FieldState } from '@/ui/form/useForm';

type InputProps = Omit<ComponentProps<typeof SimpleInput>, 'placeholder'>;

interface Props {
  email: FieldState;
  password: FieldState;
  /** Given when the password is a new one. */
  confirmation?: FieldState;
  look?: InputProps;
  /** Fields between the address and the password; `toPassword` is for their "next" key. */
  between?: (toPassword: InputProps) => ReactNode;
  /** The last field's return key. */
  onDone: () => void;
}

/** Where the gym chains know their member, a membership number does as well: only then is `addressOnly` left out. */
export function EmailField({ addressOnly, ...props }: InputProps & { addressOnly?: boolean }) {
  return (
    <SimpleInput
      // Fendra's begins with a blank, and would stand further in than the password.
      placeholder={strings(addressOnly ? 'home.settings.email' : 'start.fields.email_placeholder').trim()}
      keyboardType="email-address"
      textContentType="emailAddress"
      autoComplete="email"
      autoCorrect={false}
      {...props}
    />
  );
}

const nextKey = { returnKeyType: 'next', submitBehavior: 'submit' } as const;
const knownPassword = { secureTextEntry: true, textContentType: 'password', autoComplete: 'current-password' } as const;
/** By which phones and browsers know the form whose saved passwords they offer. */
const knownName = { textContentType: 'username', autoComplete: 'username' } as const;
const newPassword = { secureTextEntry: true, textContentType: 'newPassword', autoComplete: 'new-password' } as const;

export function CredentialFields({ email, password, confirmation, look, between, onDone }: Props) {
  const passwordInput = useRef<TextInput>(null);
  const confirmationInput = useRef<TextInput>(null);
  const toPassword = { ...nextKey, onSubmitEditing: () => passwordInput.current?.focus() };
  const toConfirmation = { ...nextKey, onSubmitEditing: () => confirmationInput.current?.focus() };

  return (
    <>
      <EmailField addressOnly={!!confirmation} {...(!confirmation && knownName)} {...look} {...email} {...toPassword} />
      {between?.(toPassword)}
      <SimpleInput
        ref={passwordInput}
        placeholder={strings('start.fields.password_placeholder')}
        {...look}
        {...password}
        {...(confirmation ? { ...newPassword, ...toConfirmation } : { ...knownPassword, onSubmitEditing: onDone })}
      />
      {confirmation ? (
        <SimpleInput
          ref={confirmationInput}
          placeholder={strings('start.fields.confirm_password_placeholder')}
          {...look}
          {...confirmation}
          {...newPassword}
          onSubmitEditing={onDone}
        />
      ) : null}
    </>
  );
}

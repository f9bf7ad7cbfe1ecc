/*
 * Holds the pages of the form that creates or edits a group: four that ask for something and a
 * summary. The pages keep no entries themselves. Each draws from the entries it is given and
 * reports what changed through onChange, so the owner can swap one page for another without losing
 * anything. They all take the same props, which lets the owner draw any of them in the same way,
 * even where a page leaves some unused.
 */
import { StyleSheet, View } from 'react-native';
import type { GroupAccess } from '@/api/groups/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { TextInput, type TextInputProps } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { Icon } from '@/ui/images/Icon';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { pickJpeg } from '@/ui/photos/pickJpeg';
import { Text } from '@/ui/text/Text';

export interface GroupEntries {
  name: string;
  description: string;
  /** The address of the present picture, or a new one as a data address. */
  image?: string | null;
  access: GroupAccess;
}

interface Props {
  entries: GroupEntries;
  isEdit: boolean;
  /**
   * Carries just the fields that changed; the owner merges them into what it holds.
   */
  onChange: (changed: Partial<GroupEntries>) => void;
  onNext: () => void;
}

const Question = ({ text }: { text: string }) => (
  <Text role="heading" variant="header" size={20} align="center" style={styles.question}>
    {text}
  </Text>
);

/**
 * The label doubles as the placeholder, whatever the caller passes. The ring comes last among the
 * styles, to show over the field's own border, while the caller's props come after the handlers
 * and would replace one of the same name.
 */
function Field(props: TextInputProps) {
  const { ring, handlers } = useFocusRing({});
  return <TextInput {...handlers} {...props} placeholder={props.label} style={[styles.field, props.style, ring]} />;
}

/**
 * The keyboard's done key runs onNext as well, so it has to pass the same check for an empty name
 * as the button.
 */
export function NamePage({ entries, isEdit, onChange, onNext }: Props) {
  return (
    <>
      <Question text={strings(isEdit ? 'social.group_name_description_edit' : 'social.group_name_description')} />
      <Field
        label={strings('social.group_name')}
        value={entries.name}
        maxLength={50}
        returnKeyType="done"
        onSubmitEditing={onNext}
        onChangeText={(name) => onChange({ name })}
      />
    </>
  );
}

/**
 * Leaves onNext alone: in a field of several lines the return key starts a new line, so doneBar is
 * asked for instead.
 */
export function DescriptionPage({ entries, onChange }: Props) {
  return (
    <>
      <Question text={strings('social.group_description_description')} />
      <Field
        multiline
        doneBar
        label={strings('social.group_description_hint')}
        value={entries.description}
        maxLength={200}
        onChangeText={(description) => onChange({ description })}
        style={styles.tall}
      />
    </>
  );
}

/**
 * Shared by the picture page and the summary, so that both show the same round picture.
 */
const GroupPicture = ({ uri }: { uri: GroupEntries['image'] }) => (
  <RemotePicture uri={uri} style={styles.picture}>
    <Icon icon="tabbar_social" size={72} color={brand.colors.primary} />
  </RemotePicture>
);

export function PicturePage({ entries, isEdit, onChange }: Props) {
  // The picked image replaces the address in the entries. Saving tells a new picture by its
  // "data:" start, so this must remain a data address.
  const pick = () => pickJpeg((image) => onChange({ image }), { width: 1000, height: 1000, crop: true });
  return (
    <>
      <Question text={strings(isEdit ? 'social.group_image_description_edit' : 'social.group_image_description')} />
      <Touchable label={strings('social.pick_image')} onPress={pick} style={styles.picker}>
        <GroupPicture uri={entries.image} />
        <Text variant="h5" color={brand.colors.primary}>
          {strings('social.pick_image')}
        </Text>
      </Touchable>
    </>
  );
}

/**
 * The order here is the order on the page. Each id also ends the key of its label, as "open" gives
 * social.group_access_option_open, so a new access needs a text of that name.
 */
const accesses: readonly GroupAccess[] = ['open', 'restricted', 'closed'];

export function AccessPage({ entries, onChange }: Props) {
  const question = strings('social.group_access_description');
  // The question is both the visible heading and the label of the radio group.
  return (
    <>
      <Question text={question} />
      <RadioGroup
        label={question}
        options={accesses.map((id) => ({ id, label: strings(`social.group_access_option_${id}`) }))}
        activeButtonId={entries.access}
        onChange={({ id }) => onChange({ access: id })}
      />
    </>
  );
}

/**
 * Only shows the entries; changing one means going back to its page.
 */
export function SummaryPage({ entries, isEdit }: Props) {
  return (
    <>
      <Question text={strings(isEdit ? 'social.group_summary_description_edit' : 'social.group_summary_description')} />
      <GroupPicture uri={entries.image} />
      <View style={styles.texts}>
        <Text variant="header" size={20} align="center">
          {entries.name}
        </Text>
        <Text align="center" style={styles.description}>
          {entries.description}
        </Text>
      </View>
    </>
  );
}

/**
 * Half of it is the corner radius, which makes the picture a circle.
 */
const PICTURE = 200;

const styles = StyleSheet.create({
  question: { lineHeight: 28 },
  field: {
    ...brand.styles.field,
    alignSelf: 'stretch',
    height: 50,
    paddingHorizontal: 16,
    fontSize: 16,
    textAlign: 'center',
  },
  tall: { height: 140, paddingVertical: 12, textAlign: 'left', textAlignVertical: 'top' },
  picker: { alignItems: 'center', gap: 16 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2, backgroundColor: brand.colors.tint },
  texts: { alignSelf: 'stretch', gap: 8 },
  description: { lineHeight: 20 },
});

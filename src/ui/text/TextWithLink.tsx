import { Fragment, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { splitLinks } from '@/lib/textPieces';
import { showAlert } from '@/platform/alert';
import { openLink } from '@/platform/links';
import { InlineLink } from './InlineLink';
import { Text, type TextProps } from './Text';

interface Props extends Omit<TextProps, 'children'> {
  text: string | null | undefined;
  linkStyle?: StyleProp<TextStyle>;
  /** Phone numbers are links too. */
  phones?: boolean;
  textProps?: TextProps & {
    /** Draws each stretch between the links. */
    renderText?: (text: string) => ReactNode;
  };
}

/** A tablet, for one, may not know what to do with a phone number. */
async function open(address: string, shown: string): Promise<void> {
  if (!(await openLink(address)))
    showAlert(strings('kit.cannot_open', { address: shown }), undefined, [{ text: strings('ok') }]);
}

/** A text whose web and mail addresses open when tapped. */
export function TextWithLink({ text, linkStyle, phones, numberOfLines, textProps = {}, ...rest }: Props) {
  const { renderText, ...passedOn } = textProps;
  return (
    <Text numberOfLines={numberOfLines || undefined} {...rest} {...passedOn}>
      {splitLinks(textOf(text), { phones }).map(({ start, text: piece, address }) =>
        address ? (
          <InlineLink key={start} style={linkStyle} onPress={() => void open(address, piece)}>
            {piece}
          </InlineLink>
        ) : (
          <Fragment key={start}>{renderText ? renderText(piece) : piece}</Fragment>
        ),
      )}
    </Text>
  );
}

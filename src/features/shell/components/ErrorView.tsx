/*
 * Draws the page that replaces the app after an error: a notice with the support address, a button
 * that hands control back through onReload, and details that stay folded until asked for.
 */
import { useState } from 'react';
import { getAppsupportEmail } from '@/config/locale';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { Notice } from './Notice';

interface Props {
  details: string;
  onReload: () => void;
  /**
   * Without it there is no second button, which is how ErrorCatcher uses this page.
   */
  onSignOut?: () => void;
}

/** Stands in for the whole app. */
export function ErrorView({ details, onReload, onSignOut }: Props) {
  const [revealed, setRevealed] = useState(false);
  // Serves as both the visible text and the accessibility label of the toggle. The wording is the
  // same in both states, so aria-expanded carries the difference.
  const reveal = strings('error_catcher_more_info');
  return (
    <Notice
      icon="warning"
      title={strings('error_catcher_title')}
      text={strings('error_catcher_text', { email: getAppsupportEmail() })}
    >
      <GradientButton size="large" text={strings('ok')} onPress={onReload} />
      {onSignOut ? (
        <GradientButton
          size="large"
          colorPreset="secondary"
          text={strings('home.settings.logout')}
          onPress={onSignOut}
        />
      ) : null}
      <Touchable label={reveal} aria-expanded={revealed} onPress={() => setRevealed(!revealed)} style={{ padding: 14 }}>
        <Text color={brand.colors.light_text}>{reveal}</Text>
      </Touchable>
      {revealed ? (
        <Text selectable variant="smallBody" color={brand.colors.light_text} style={{ alignSelf: 'stretch' }}>
          {details}
        </Text>
      ) : null}
    </Notice>
  );
}

/*
 * Opens the /links page of the web address in the settings in a web view, below a top bar.
 */
import { settings } from '@/config/settings';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { CustomWebView } from '@/ui/web/CustomWebView';

export function WebLinksPage() {
  return (
    <Screen>
      <TopBar title="Profile links" />
      <CustomWebView source={{ uri: `${settings.webUrl}/links` }} />
    </Screen>
  );
}

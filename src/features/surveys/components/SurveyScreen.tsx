import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Screen } from '@/ui/layout/Screen';

interface Props {
  title?: string;
  sending?: boolean;
  children: ReactNode;
}

/** The frame of a questionnaire. While it is being sent, a change would be lost, so it takes none. */
export const SurveyScreen = ({ title, sending, children }: Props) => (
  <Screen background={brand.colors.container_background}>
    <TopBar title={title} />
    <View style={styles.fill}>
      <View aria-hidden={sending} style={styles.fill}>
        {children}
      </View>
      {sending ? <BusyCover title={strings('saving')} /> : null}
    </View>
  </Screen>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });

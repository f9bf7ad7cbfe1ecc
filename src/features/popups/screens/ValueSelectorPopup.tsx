/*
 * Lists values as rows, where a tap both chooses and closes. There is no `onDone`; the callback is
 * handed to the popup's `close` as `after`, and it gets the bare value.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/navigation/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Hairline } from '@/ui/layout/Hairline';
import { usePopup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';
import { ValuePopup } from '../components/ValuePopup';

export function ValueSelectorPopup({ route }: ScreenProps<'value_select'>) {
  // Values and labels are paired by position, so both lists need the same order.
  const { title, values, labels, callback } = route.params;
  const popup = usePopup();

  // A line goes above every row except an untitled popup's first: three values give three lines
  // with a title and two without.
  return (
    <ValuePopup popup={popup} title={title}>
      {values.map((value, index) => (
        <Fragment key={index}>
          {title || index > 0 ? <Hairline /> : null}
          <Touchable
            label={labels[index] ?? ''}
            onPress={() => popup.close({ after: () => callback(value) })}
            style={styles.row}
          >
            <Text variant="large_body" align="center">
              {labels[index]}
            </Text>
          </Touchable>
        </Fragment>
      ))}
    </ValuePopup>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 48, justifyContent: 'center', padding: 10 } });

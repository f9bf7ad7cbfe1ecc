import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { GUTTER, prose, Section } from '@/ui/layout/Section';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import type { ListStates } from '@/ui/lists/listBehaviour';
import { PullToRefresh } from '@/ui/lists/PullToRefresh';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { StatusLine, type StatusText } from './StatusLine';

interface Props extends Pick<ListStates, 'loading' | 'failed' | 'onRefresh'> {
  /**
   * Goes to the header twice, as its `title` and as the large text over the picture, where it gets
   * at most three lines.
   */
  title: string;
  /** An address, or null to keep the room of one that may come. */
  picture?: string | null;
  /** What the member can do now. */
  button?: Pick<ComponentProps<typeof GradientButton>, 'text' | 'loading' | 'disabled' | 'colorPreset' | 'onPress'>;
  /**
   * Without entries the whole block is left out, so no gap of the column is spent on it.
   */
  status?: readonly StatusText[];
  /** When, where and with whom. */
  facts: ReactNode;
  /** The gym's word to those who come. */
  notice?: string;
  /** What tells more than the notice. */
  noticeLink?: { text: string; onPress: () => void };
  description?: string;
}

const HEADER_HEIGHT = 176;
/** Of the button and the facts. */
const CONTENTS_HEIGHT = 320;

/** The page of one class, under its picture. */
export function ClassPage(props: Props) {
  const { title, picture, button, status, facts, notice, noticeLink, description, loading, failed, onRefresh } = props;

  // Put together on every render, also while loading, but mounted only when `renderContent` picks
  // it. The `noticeLink` sits inside the notice and is not shown without one.
  const contents = (
    <>
      {status?.length ? (
        <View style={styles.status}>
          <StatusLine status={status} centered />
        </View>
      ) : null}
      {button ? <GradientButton {...button} size="large" style={styles.button} /> : null}
      {facts}
      {notice ? (
        <Section>
          <View style={styles.notice}>
            <Picture name="notice_icon" size={20} color={brand.colors.primary} />
            <View style={styles.noticeTexts}>
              <Text style={styles.noticeText}>{notice}</Text>
              {noticeLink ? (
                <TextButton {...noticeLink} color={brand.colors.primary} style={styles.noticeLink} />
              ) : null}
            </View>
          </View>
        </Section>
      ) : null}
      {description ? (
        <Section>
          <Text style={prose}>{description}</Text>
        </Section>
      ) : null}
    </>
  );

  // An undefined `picture` is swapped for `class_background`, while null goes on to the header as
  // null, so `??` here would wipe out the difference between the two. In the contents `loading` is
  // tested before `failed`, so with both set the loading state shows.
  return (
    <>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={title}
        headerHeight={HEADER_HEIGHT}
        hideTabs
        backgroundImage={picture === undefined ? 'class_background' : picture}
        backgroundStandIn="class_background"
        scrollViewProps={{
          style: styles.ground,
          refreshControl: <PullToRefresh onRefresh={onRefresh} />,
        }}
        renderNavBar={(isOnPhoto) => <TopBar transparent displayBackPlate={isOnPhoto} />}
        renderHeaderContent={() => (
          <View style={styles.header}>
            <Text role="heading" variant="h1" onPicture align="center" numberOfLines={3}>
              {title}
            </Text>
          </View>
        )}
        renderContent={() => (
          <View style={styles.body}>
            {loading ? (
              <LoadingState height={CONTENTS_HEIGHT} />
            ) : failed ? (
              <FailedState onRetry={onRefresh} />
            ) : (
              contents
            )}
          </View>
        )}
      />
    </>
  );
}

/**
 * The negative margins take back part of the spacing: `status` has 20 - 4 = 16 to its neighbours
 * instead of the gap of 20, and the link 16 - 8 = 8 to the lower edge of the notice. The header's
 * `pointerEvents` of none lets touches through to what lies under the title.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: brand.colors.page_background },
  header: { paddingHorizontal: 20, paddingBottom: 20, pointerEvents: 'none' },
  body: { gap: 20, paddingTop: 20, paddingBottom: 50 },
  button: { marginHorizontal: GUTTER },
  status: { alignSelf: 'center', marginVertical: -4, paddingHorizontal: 16 },
  notice: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: brand.radius,
    borderWidth: 1,
    borderColor: brand.colors.border,
  },
  noticeTexts: { flex: 1 },
  noticeText: { lineHeight: 20 },
  noticeLink: { alignSelf: 'flex-start', marginBottom: -8 },
});

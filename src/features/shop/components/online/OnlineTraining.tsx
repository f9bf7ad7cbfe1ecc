/*
 * Shows an online training under a parallax header and leads the member to an application. The
 * floating button goes through choosePlan, which asks for a login, then a plan, then a start day;
 * apply then opens the survey with those answers. useApplication decides whether the button offers
 * this, shows a standing application or retries a failed lookup. One animated offset, scrollY, is
 * shared by the header and the portrait, so both move with the same scroll.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { chipOf } from '@/features/coaching/statuses';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { unasked } from '@/lib/unasked';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { Toast } from '@/ui/feedback/Toast';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { Screen } from '@/ui/layout/Screen';
import { Section } from '@/ui/layout/Section';
import { useRoomAtFoot } from '@/ui/layout/useRoomAtFoot';
import { PullToRefresh } from '@/ui/lists/PullToRefresh';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { Text } from '@/ui/text/Text';
import { HowItWorks } from './HowItWorks';
import { CoachPresentation, Offer } from './Offer';
import { OnlinePlans } from './OnlinePlans';
import { HEADER, PORTRAIT, Portrait, TOP } from './Portrait';
import { useApplication } from './useApplication';

interface Props {
  product: ProductRecord;
  onRefresh: () => unknown;
}

const { light_text, page_background, gradients } = brand.colors;

/** Personal training with one coach: what it offers and costs, and the way to apply. */
export function OnlineTraining({ product, onRefresh }: Props) {
  const { id, name, coach, billing_info: billing } = product;
  const scroll = useRef<ScrollView>(null);
  // A ref, because only a press reads it and a new measurement needs no render. It stays 0 while
  // no plans are laid out, and choosePlan then skips the scrolling.
  const plansAt = useRef(0);
  // Starts at TOP, the offset of an unscrolled page. On iOS that is -260, and a start at 0 would
  // put the portrait past its fading range, hidden until the first scroll. The initialiser
  // function keeps one value through all renders.
  const [scrollY] = useState(() => new Animated.Value(TOP));
  const [months, setMonths] = useState<number>();
  const [asksForPlan, setAsksForPlan] = useState(false);
  const [asksForDay, setAsksForDay] = useState(false);
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // The button weighs these in order: a status gives its text and disables the button, otherwise
  // ask turns it into a retry, and otherwise it starts choosePlan. A client count of exactly 0
  // disables it too; a missing count does not.
  const { status, isPending, ask, noteSent } = useApplication(product);
  const reducedMotion = useReducedMotion();
  const body = useRoomAtFoot(styles.body);
  const coachName = joinTexts([coach?.user.firstname, coach?.user.lastname], ' ');

  // Each press does only the first step that is still open. Without a plan it scrolls to the plans
  // and shows the toast, and the member has to press again after choosing.
  function choosePlan() {
    if (!isLoggedIn) return ReactNavigationActions.demo_lightbox();
    if (months !== undefined) return setAsksForDay(true);
    if (plansAt.current > 0) {
      // plansAt counts from the top of the body, which starts below the header. For 500 and an
      // inset of 40, iOS gets -260 + 260 + 500 - 40 - 60 = 400 and other platforms 660, as their
      // offset starts at 0. The plans then stand 100 below the top of the screen, if the page is
      // long enough.
      const y = TOP + HEADER + plansAt.current - SafeAreaInsets.insetsTop - 60;
      scroll.current?.scrollTo({ y, animated: !reducedMotion });
    }
    setAsksForPlan(true);
  }
  function apply(date: Day): void {
    setAsksForDay(false);
    // Handed to the survey to be called from there. noteSent comes first, so the page can count
    // the application as waiting without depending on the refresh.
    const callback = () => {
      noteSent();
      // A failure of this would read as one of the application.
      void unasked(onRefresh);
    };
    ReactNavigationActions.survey({ months, coachProductId: id, date, callback });
  }

  return (
    <Screen edges={[]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={name}
        hideTabs
        backgroundImage={product.header_image}
        backgroundGradient={[gradients.header.start, gradients.header.end]}
        clearBackground={!product.header_image}
        getScrollRef={(view) => {
          scroll.current = view;
        }}
        scrollY={scrollY}
        scrollViewProps={{
          style: styles.ground,
          refreshControl: <PullToRefresh onRefresh={onRefresh} />,
        }}
        renderNavBar={(isOnPhoto) => <TopBar transparent displayBackPlate={isOnPhoto} />}
        renderContent={() => (
          <View style={body}>
            {coach ? (
              <View style={styles.caption}>
                <Text variant="smallLabel" color={light_text} style={styles.capitals}>
                  {strings('shop.coach')}
                </Text>
                <Text variant="header">{coachName}</Text>
              </View>
            ) : null}
            <Offer product={product} isWaiting={status === 'new_application'} />
            {billing?.period_prices?.length ? (
              <Measured onTop={(y) => (plansAt.current = y)}>
                <Section title={strings('pt_online.choose_plan')}>
                  <OnlinePlans billing={billing} chosen={months} onChoose={setMonths} />
                </Section>
              </Measured>
            ) : null}
            {coach ? (
              <CoachPresentation name={coachName} picture={product.coach_image} text={coach.user.description} />
            ) : null}
            <HowItWorks />
          </View>
        )}
      />
      {coach ? <Portrait uri={coach.user.image} name={coachName} scrollY={scrollY} /> : null}
      <FloatingButtons>
        <FloatingButton
          text={strings(status ? chipOf(status).text : ask ? 'retry' : 'shop.choose_plan')}
          colorPreset="primary"
          loading={isPending}
          disabled={!!status || product.available_client_count === 0}
          onPress={ask ?? choosePlan}
        />
      </FloatingButtons>
      <Toast
        title={strings('pt_online.choose_plan_required')}
        display={asksForPlan}
        duration={2000}
        onHidden={() => setAsksForPlan(false)}
      />
      <DatePicker
        visible={asksForDay}
        title={strings('date_picker_start_title')}
        onConfirm={apply}
        onCancel={() => setAsksForDay(false)}
      />
    </Screen>
  );
}

/**
 * The y is relative to the direct parent, so this has to stay an immediate child of the body for
 * the sum in choosePlan to hold. onLayout fires again when something above changes height, which
 * keeps the position current.
 */
const Measured = ({ onTop, children }: { onTop: (y: number) => void; children: ReactNode }) => (
  <View onLayout={({ nativeEvent }) => onTop(nativeEvent.layout.y)}>{children}</View>
);

/**
 * With PORTRAIT at 130 the caption's left padding is 158: the portrait starts at 16 and ends at
 * 146, leaving 12 between them. The minimum height keeps the full-width texts below from sliding
 * under the portrait when the caption is short.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: page_background },
  body: { gap: 24, paddingTop: 12, paddingBottom: 100 },
  // Beside the portrait.
  caption: { minHeight: 48, gap: 2, paddingLeft: PORTRAIT + 28, paddingRight: 16 },
  capitals: { textTransform: 'uppercase' },
});

import { type ReactNode, useRef, useState } from 'react';
import { Animated, Platform, type ScrollView, StyleSheet, View } from 'react-native';
import type { ProductRecord } from '@/api/shop/records';
import { brand } from '@/config/style';
import { chipOf } from '@/features/coaching/statuses';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppSelector } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { Toast } from '@/ui/feedback/Toast';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { FloatingButton, FloatingButtons } from '@/ui/layout/FloatingButtons';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { Screen } from '@/ui/layout/Screen';
import { Section } from '@/ui/layout/Section';
import { PullToRefresh } from '@/ui/lists/PullToRefresh';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Picture } from '@/ui/Picture';
import { DatePicker } from '@/ui/sheets/DatePicker';
import { Text } from '@/ui/text/Text';
import { getAttendanceText } from '../../productPage';
import { HowItWorks } from './HowItWorks';
import { OnlinePlans } from './OnlinePlans';
import { Pitch } from './Pitch';
import { useApplication } from './useApplication';

interface Props {
  product: ProductRecord;
  onRefresh: () => unknown;
}

const HEADER = 260;
const PORTRAIT = 130;
/** On iOS the header's room is an inset, and the offset starts above 0. */
const TOP = Platform.OS === 'ios' ? -HEADER : 0;
const { primary, light_text, page_background, gradients } = brand.colors;

/** Personal training with one coach: what it offers and costs, and the way to apply. */
export function OnlineTraining({ product, onRefresh }: Props) {
  const { id, name, slogan, coach, billing_info: billing } = product;
  const scroll = useRef<ScrollView>(null);
  const plansAt = useRef(0);
  const [scrollY] = useState(() => new Animated.Value(TOP));
  const [months, setMonths] = useState<number>();
  const [asksForPlan, setAsksForPlan] = useState(false);
  const [asksForDay, setAsksForDay] = useState(false);
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const { status, noteSent } = useApplication(product);
  const reducedMotion = useReducedMotion();
  const coachName = joinTexts([coach?.user.firstname, coach?.user.lastname], ' ');
  const attendance = getAttendanceText(product, true);
  const included = product.sales_texts?.whats_included ?? [];

  function choosePlan() {
    if (!isLoggedIn) return ReactNavigationActions.demo_lightbox();
    if (months !== undefined) return setAsksForDay(true);
    if (plansAt.current > 0) {
      const y = TOP + HEADER + plansAt.current - SafeAreaInsets.insetsTop - 60;
      scroll.current?.scrollTo({ y, animated: !reducedMotion });
    }
    setAsksForPlan(true);
  }
  function apply(date: Day): void {
    setAsksForDay(false);
    const callback = () => {
      noteSent();
      void onRefresh();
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
        onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
        scrollViewProps={{
          style: styles.ground,
          refreshControl: <PullToRefresh onRefresh={onRefresh} progressViewOffset={HEADER} />,
        }}
        renderNavBar={() => <TopBar transparent />}
        renderContent={() => (
          <View style={styles.body}>
            {coach ? (
              <View style={styles.caption}>
                <Text variant="smallLabel" color={light_text} style={styles.capitals}>
                  {strings('shop.coach')}
                </Text>
                <Text variant="header">{coachName}</Text>
              </View>
            ) : null}
            <Section>
              <Text role="heading" variant="h2">
                {slogan || name}
              </Text>
              {attendance ? (
                <View style={styles.row}>
                  <Picture name="attendance" size={18} color={primary} />
                  <Text>{attendance}</Text>
                </View>
              ) : null}
              {status === 'new_application' ? (
                <View style={styles.row}>
                  <Picture name="wait" size={18} color={primary} />
                  <Text style={styles.texts}>{strings('home.active_program.new_application_title')}</Text>
                </View>
              ) : null}
              {product.description ? <Pitch text={product.description} /> : null}
            </Section>
            {included.length > 0 ? (
              <Section title={strings('pt_online.whats_included')}>
                {included.map(({ title, text, image }) => (
                  <View key={title} style={styles.row}>
                    <RemotePicture uri={image} style={styles.icon} />
                    <View style={styles.texts}>
                      <Text variant="h7">{title}</Text>
                      {text ? <Text color={light_text}>{text}</Text> : null}
                    </View>
                  </View>
                ))}
              </Section>
            ) : null}
            {billing?.period_prices?.length ? (
              <Measured onTop={(y) => (plansAt.current = y)}>
                <Section title={strings('pt_online.choose_plan')}>
                  <OnlinePlans billing={billing} chosen={months} onChoose={setMonths} />
                </Section>
              </Measured>
            ) : null}
            {coach ? (
              <View style={styles.coach}>
                <RemotePicture uri={product.coach_image} style={styles.picture} />
                <Section title={coachName}>
                  {coach.user.description ? <Text style={styles.prose}>{coach.user.description}</Text> : null}
                </Section>
              </View>
            ) : null}
            <HowItWorks />
          </View>
        )}
      />
      {coach ? <Portrait uri={coach.user.image} name={coachName} scrollY={scrollY} /> : null}
      <FloatingButtons ground={page_background}>
        <FloatingButton
          text={strings(status ? chipOf(status).text : 'shop.choose_plan')}
          colorPreset="primary"
          disabled={!!status || product.available_client_count === 0}
          onPress={choosePlan}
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

const Measured = ({ onTop, children }: { onTop: (y: number) => void; children: ReactNode }) => (
  <View onLayout={({ nativeEvent }) => onTop(nativeEvent.layout.y)}>{children}</View>
);

/** Lies over the foot of the header, and leaves before the header has shrunk. */
function Portrait({ uri, name, scrollY }: { uri: string | null; name: string; scrollY: Animated.Value }) {
  const between = (start: number, end: number, values: [number, number]) =>
    scrollY.interpolate({ inputRange: [TOP + start, TOP + end], outputRange: values, extrapolate: 'clamp' });
  const look = {
    opacity: between(PORTRAIT / 2, PORTRAIT, [1, 0]),
    transform: [{ translateY: between(0, PORTRAIT, [0, -PORTRAIT]) }],
  };
  return (
    <Animated.View style={[styles.portrait, look]}>
      <Avatar uri={uri} name={name} size={PORTRAIT} style={styles.ring} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: page_background },
  body: { gap: 24, paddingTop: 12, paddingBottom: 100 },
  // Beside the portrait.
  caption: { minHeight: 48, gap: 2, paddingLeft: PORTRAIT + 30, paddingRight: 20 },
  capitals: { textTransform: 'uppercase' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40, borderRadius: brand.pictureRadius },
  texts: { flex: 1, gap: 2 },
  coach: { gap: 20 },
  picture: { height: 400 },
  prose: { fontSize: 15, lineHeight: 22 },
  portrait: { position: 'absolute', top: HEADER - 75, left: 20, pointerEvents: 'none' },
  ring: { borderWidth: 3, borderColor: brand.colors.white },
});

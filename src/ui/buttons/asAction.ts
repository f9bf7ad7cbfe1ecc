import { strings } from '@/i18n/strings';

/** Lets a screen reader offer what a long press does, which a member who listens has no other way to find. */
export const asAction = (longPress: () => void, label = strings('kit.more')) => ({
  accessibilityActions: [{ name: 'longpress', label }],
  onAccessibilityAction: () => longPress(),
});

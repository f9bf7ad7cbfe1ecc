import type { AccessibilityActionEvent } from 'react-native';

/**
 * What makes a view one that VoiceOver sets by swipes up and down. It knows no other role for that, and takes a double
 * tap that nothing handles to the middle of the view.
 */
export const adjustable = (step: (by: -1 | 1) => void) => ({
  accessible: true,
  accessibilityRole: 'adjustable' as const,
  accessibilityActions: [{ name: 'decrement' }, { name: 'increment' }],
  onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
    step(actionName === 'increment' ? 1 : -1),
  onAccessibilityTap: () => {},
});

import { Linking } from 'react-native';

let startLinkTaken = false;

/** Reports the link that started the app, once, and every link that arrives later. */
export function onDeepLink(listener: (url: string) => void): () => void {
  if (!startLinkTaken) void Linking.getInitialURL().then((url) => url && listener(url));
  startLinkTaken = true;
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

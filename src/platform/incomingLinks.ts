import { Linking } from 'react-native';

/** Hands over the link that started the app, and those that arrive while it runs. */
export function onIncomingLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  Linking.getInitialURL().then(
    link => link && listener(link),
    () => {},
  );
  return () => subscription.remove();
}

import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** Whether no other screen covers the one around; outside the navigator none does. */
export function useIsShown(): boolean {
  const navigation = useContext(NavigationContext);
  const [isShown, setIsShown] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    const stops = [
      navigation?.addListener('focus', () => setIsShown(true)),
      navigation?.addListener('blur', () => setIsShown(false)),
    ];
    return () => stops.forEach(stop => stop?.());
  }, [navigation]);
  return isShown;
}

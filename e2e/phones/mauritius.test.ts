// Mauritius has nearly all of Egypt's screens, so both directions are seen without a third run.
import './arabic';

import { StyleSheet } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

import { drawnRoot, elementsIn, kindOf, press, until } from './app';
import { testRoutes } from './routes';

testRoutes({ member: 'TVQ3001_1', country: 'MU' });

test('pictures to swipe begin with the first one, and the dots say so', async () => {
  navigationStore.openRoute('travelMain');
  await press(translate('DETAILS'));
  const dots = () =>
    elementsIn(drawnRoot()!)
      .filter(element => kindOf(element) === 'View')
      .map(({ props }) => StyleSheet.flatten(props.style) ?? {})
      .filter(({ width, height, opacity }) => width === 8 && height === 8 && opacity !== undefined);
  await until('dots', () => dots().length > 1);
  expect(dots().map(({ opacity }) => opacity)).toEqual([1, 0.35]);
  const pictures = elementsIn(drawnRoot()!)
    .filter(element => kindOf(element) === 'Image')
    .map(({ props }) => String(props.source?.uri ?? props.source?.[0]?.uri))
    .filter(uri => /lagoon|pool-mauritius/.test(uri));
  expect(pictures.map(uri => uri.replace(/.*\/|\..*/g, ''))).toEqual(['lagoon', 'pool-mauritius']);
});

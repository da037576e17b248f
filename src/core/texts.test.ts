import { Languages } from './enums';
import { addTexts, installTexts, setTextLanguage, translate } from './texts';

test('the club’s texts come first, and the app fills their gaps in the chosen language', () => {
  expect(translate('TRY_AGAIN')).toBe('Try again');
  setTextLanguage(Languages.AR);
  expect(translate('STEP_OF', { number: 1, count: 3 })).toBe('الخطوة 1 من 3');

  installTexts([{ textKey: 'TRY_AGAIN', value: 'من جديد' }]);
  addTexts([{ textKey: 'TRY_AGAIN', value: 'late' }]);
  addTexts([{ textKey: 'CLEAR', value: 'امسح' }]);
  const shown = ['TRY_AGAIN', 'CLEAR', 'PLEASE_WAIT', 'NOBODY_KNOWS'].map(key => translate(key));
  expect(shown).toEqual(['من جديد', 'امسح', 'يرجى الانتظار', 'NOBODY_KNOWS']);
});

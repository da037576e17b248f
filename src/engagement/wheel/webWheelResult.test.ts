import { wheelResult } from './webWheelResult';

const PAGE = 'https://wheel.example/?token=a&eventId=1';

test.each([
  [`${PAGE}&success=true`, 'won'],
  ['https://wheel.example/?success=true&reason=HAS_RENEWAL', 'won'],
  [`${PAGE}&success=false&reason=HAS_RENEWAL`, 'renew'],
  [`${PAGE}&success=false&reason=TIRED`, 'refused'],
  [`${PAGE}&reason=HAS_RENEWAL`, undefined],
  [`${PAGE}&success=TRUE`, undefined],
  [`${PAGE}&success=true&x=%E0%A4%A`, undefined],
  ['https://wheel.example/success=true', undefined],
])('%s means %s', (address, result) => {
  expect(wheelResult(address)).toBe(result);
});

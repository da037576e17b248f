import { render } from '@testing-library/react';

import { testBackend } from '~backend/testing';

import { Countries, Languages } from '../enums';
import { Settings } from '../settings';
import { Connections } from './connections';
import { ConnectionsProvider } from './ConnectionsProvider';

const { APP_COUNTRY_CONTEXT, APP_LANGUAGE_CONTEXT } = Settings;
const { LeadsAxios, tavrosaAxios } = Connections;
const backend = testBackend();

/** Draws the provider around a component that sends its requests while it is first drawn. */
async function drawIn(country: Countries, language: Languages, send: () => Promise<unknown>) {
  const sent: Promise<unknown>[] = [];
  const Child = () => {
    if (!sent.length) sent.push(send());
    return null;
  };
  render(
    <APP_LANGUAGE_CONTEXT.Provider value={{ language, setLanguage: async () => {} }}>
      <APP_COUNTRY_CONTEXT.Provider value={{ country, setCountry: async () => {} }}>
        <ConnectionsProvider>
          <Child />
        </ConnectionsProvider>
      </APP_COUNTRY_CONTEXT.Provider>
    </APP_LANGUAGE_CONTEXT.Provider>,
  );
  await Promise.allSettled(sent);
  return backend().desk.requests;
}

test('the first request already tells the language, and a GET the country', async () => {
  const [first, own, none, post, lead] = await drawIn(Countries.KENYA, Languages.AR, async () => {
    await tavrosaAxios.httpGet('/staticText');
    await tavrosaAxios.httpGet('/staticText', { params: { availableCountries: 'KEN', page: 2 } });
    await tavrosaAxios.httpGet('/staticText', { params: { availableCountries: null } });
    await tavrosaAxios.httpPost('/app/release-notes/seen/1', {});
    await LeadsAxios.get('/me').catch(() => undefined);
  });
  expect(first.headers).toMatchObject({ 'accept-language': 'ar', 'cache-control': 'no-cache' });
  expect(first.query).toEqual({ availableCountries: 'KE' });
  expect(own.query).toEqual({ availableCountries: 'KEN', page: '2' });
  expect(none.query).toEqual({});
  expect(post.query).toEqual({});
  expect(lead.headers['accept-language']).toBe('ar');
});

test('Mauritius, which the services have no code for, is not told', async () => {
  const [request] = await drawIn(Countries.MAURITIUS, Languages.EN, () =>
    tavrosaAxios.httpGet('/staticText'),
  );
  expect(request.query).toEqual({});
});

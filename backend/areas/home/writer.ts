import path from 'node:path';

import express, { type Request, type Router } from 'express';

import icons from '../../../src/assets/drawings/icons';
import { pictureAddress, Refusal, say } from '../../http';
import type { IconName, Writer } from './layout';

const FIGURES = path.join(__dirname, '../../../src/assets/pictures');
const DAY = 24 * 60 * 60 * 1000;

/** Writes a screen for whoever asks. */
export function writerFor(request: Request): Writer {
  const content = `${request.protocol}://${request.get('host')}/content`;
  const date = new Intl.DateTimeFormat(say(request, 'en-GB', 'ar-EG-u-nu-latn'), {
    day: 'numeric',
    month: 'long',
  });
  const { availableCountries: country } = request.query;
  return {
    // The app in Mauritius doesn't say where it asks from.
    country: country === 'EG' || country === 'KE' ? country : 'MU',
    say: (english, arabic) => say(request, english, arabic),
    picture: name => pictureAddress(request, name),
    figure: name => `${content}/figures/${name}.webp`,
    icon: name => `${content}/icons/${name}.svg`,
    day: fromNow => date.format(Date.now() + fromNow * DAY),
  };
}

/** The app's own figures and icons, for the screens that the server lays out. */
export function servePictures(content: Router): void {
  content.use('/figures', express.static(FIGURES, { maxAge: '1h' }));
  content.get('/icons/:name.svg', (request, response) => {
    const { name } = request.params;
    if (!Object.hasOwn(icons, name)) throw new Refusal(404, { message: 'No such icon' });
    const root = 'xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" stroke-width="1.75"';
    response
      .type('svg')
      .set('Cache-Control', 'max-age=3600')
      .send(`<svg ${root} color="#BFA600">${icons[name as IconName]}</svg>`);
  });
}

import type { Request } from 'express';

import { textIn, type AreaRoutes } from '../../http';
import { page } from '../../page';

/** Turns the wheel by the main API, and tells the app by the address how it went. */
const wheelScript = (request: Request): string => `
  const query = new URLSearchParams(location.search);
  const button = document.querySelector('button');
  const wheel = document.querySelector('img');
  const go = result => (location.search = query + '&' + result);
  button.onclick = async () => {
    button.disabled = true;
    const event = encodeURIComponent(query.get('eventId') || 1);
    const answer = await fetch('/main/api/v1/wheel/events/' + event + '/winners', {
      method: 'POST',
      headers: { authorization: 'Bearer ' + query.get('token'), 'accept-language': ${JSON.stringify(request.query.language ?? 'en')} },
    });
    const { data, reason, message } = await answer.json();
    if (!answer.ok) return reason === 'HAS_RENEWAL' ? go('success=false&reason=HAS_RENEWAL') : (button.textContent = message);
    wheel.style.transform = 'rotate(' + (1805 - (data.prizeId - 1) * 60) + 'deg)';
    setTimeout(() => {
      const prize = data.type === 'points' ? data.value + ' ${textIn(request.query.language)('points', 'نقطة')}' : data.value;
      document.querySelector('h1').textContent = prize;
      setTimeout(() => go('success=true&prize=' + encodeURIComponent(prize)), 1200);
    }, 5200);
  };`;

const plain = (given: unknown): string => String(given ?? '').replace(/[<>&"]/g, '');

/** Whole pages of the club's web, which the app shows inside its own. */
export const webPages: AreaRoutes = ({ pages }) => {
  pages.get('/wheel', (request, response) => {
    const say = textIn(request.query.language);
    const isOver = request.query.success === 'true';
    response.send(
      page(
        isOver ? say('You have won', 'لقد ربحت') : say('Spin and win', 'أدِر واربح'),
        `<div style="text-align:center">
          <style>h1{text-align:center}img{width:100%;transition:transform 5s ease-in-out}</style>
          ${
            isOver
              ? `<p style="font-size:40px;font-weight:700">${plain(request.query.prize)}</p>`
              : `<div aria-hidden="true" style="color:#eb5757;font-size:28px;line-height:.7">▼</div>
                <img alt="" src="/content/UploadedImages/WOF/Content.png">
                <button>${say('Spin the wheel', 'أدِر العجلة')}</button>`
          }
        </div>${isOver ? '' : `<script>${wheelScript(request)}</script>`}`,
      ),
    );
  });

  pages.get('/scores', (_request, response) => {
    // Nobody tells this page the language.
    const [zamalek, cairo, alexandria] = [
      'Zamalek<br>الزمالك',
      'New Cairo<br>القاهرة الجديدة',
      'Alexandria<br>الإسكندرية',
    ];
    const rows = [
      ['U12 · تحت 12 سنة', zamalek, 3, 2, alexandria],
      ['U14 · تحت 14 سنة', cairo, 1, 1, zamalek],
      ['Padel · البادل', cairo, 6, 4, alexandria],
    ];
    response.send(
      page(
        'Live · مباشر',
        `<table style="width:100%;border-spacing:0 12px">${rows
          .map(
            ([league, home, one, other, guest]) =>
              `<tr><td><small>${league}</small><br>${home}</td><td style="text-align:center"><b>${one} : ${other}</b></td><td style="text-align:end"><br>${guest}</td></tr>`,
          )
          .join('')}</table>`,
      ),
    );
  });

  pages.get('/fans', (request, response) => {
    const name = plain(request.query.user_name ?? 'guest');
    response.send(
      page(
        `Hello ${name}!`,
        `<p>Cheer for the club’s teams, and bring your friends.</p>
        <p lang="ar" dir="rtl">شجّع فرق النادي وادعُ أصدقاءك.</p>
        <button onclick="ReactNativeWebView.postMessage(JSON.stringify({ url: location.origin }))">Share</button>
        <script>addEventListener('storage', ({ key }) => {
          // In a browser the app around the page stores things of its own.
          if (key !== 'key') return;
          document.querySelector('p').textContent = localStorage.shareResult === 'true' ? 'Thank you!' : 'Not shared.';
        })</script>`,
      ),
    );
  });
};

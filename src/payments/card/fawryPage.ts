import { config } from '@/core/config';
import { isRTL } from '@/platform/direction';

/** The page around the card provider's plug-in; the screen fills it through its functions. */
export const fawryPage = `<!doctype html>
<html dir="${isRTL ? 'rtl' : 'ltr'}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  * { box-sizing: border-box; }
  body { display: flex; flex-direction: column; min-height: 100vh; margin: 0; padding: 24px; font: 16px/1.5 'Open Sans', system-ui, sans-serif; color: #fff; background: #141414; }
  img { height: 56px; margin: 16px auto 32px; }
  table { width: 100%; border-collapse: collapse; }
  td { padding: 14px 0; border-bottom: 1px solid #3a3a3a; }
  td:last-child { text-align: end; font-weight: 700; }
  footer { margin-top: auto; }
  p { text-align: center; color: #bdbdbd; }
  button { width: 100%; min-height: 52px; font: inherit; font-weight: 700; border: 0; border-radius: 26px; color: #141414; background: #fdd72f; }
</style>
<script src="${config.FAWRY_PLUGIN_URL}"></script>
<script>
  let chargeRequest = {};
  const buildChargeRequest = () => chargeRequest;
  const setChargeRequest = text => { chargeRequest = JSON.parse(text); };

  function updateTranslations(description, button) {
    document.getElementById('description').textContent = description;
    document.getElementById('pay').textContent = button;
  }
  function updateChargeRequest(text) {
    try { setChargeRequest(text); } catch (error) { alert(error); }
  }
  function updateView(title, price) {
    const row = document.createElement('tr');
    row.insertCell().textContent = title;
    row.insertCell().textContent = price;
    document.getElementById('items').replaceChildren(row);
  }
  function checkout() {
    try {
      FawryPay.checkout(buildChargeRequest(), { locale: 'en', mode: 'SEPARATED' });
    } catch (error) {
      alert(error);
    }
  }
</script>
</head>
<body>
  <img src="${config.FAWRY_LOGO_URL}" alt="">
  <table id="items"></table>
  <footer>
    <div id="fawryplugin_frame_div_id"></div>
    <p id="description">Please click on Pay now button to be redirected to the payment page</p>
    <button id="pay" onclick="checkout()">Pay now</button>
  </footer>
</body>
</html>`;

/** A plain page of the club's website. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; padding: 32px 24px; font: 16px/1.5 'Open Sans', system-ui, sans-serif; color: #141414; background: #f7f7f7; }
  main { max-width: 440px; margin: 0 auto; padding: 24px; border-radius: 16px; background: #fff; }
  h1 { font-size: 22px; }
  label { display: block; margin: 16px 0 4px; font-size: 14px; color: #656565; }
  input { width: 100%; box-sizing: border-box; padding: 12px; font: inherit; border: 1px solid #d9d9d9; border-radius: 8px; }
  button { width: 100%; margin-top: 24px; padding: 14px; font: inherit; font-weight: 700; border: 0; border-radius: 24px; background: #fdd72f; }
</style>
<main dir="auto"><h1>${title}</h1>${body}</main>
</html>`;

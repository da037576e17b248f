// How long a signed-in member waits for the home on a warm start, and how much script loads until then,
// beside an empty app with the same navigation on the same kit.
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';

import { chromium, type BrowserContext } from '@playwright/test';
import express from 'express';

import { appSource, serveBuild } from '../backend/app';
import { startBackend } from '../backend/server';
import { findBrowser } from './browser';
import { build, expo } from './build';

const ROUNDS = 15;
const HOME = '[data-testid="home"]';
const MEMBER = '1001_1';

interface Start {
  milliseconds: number;
  kilobytes: number;
}

async function main(): Promise<void> {
  if (!build()) process.exit(1);
  const emptyBuild = buildEmptyApp();
  const emptyApp = express();
  serveBuild(emptyApp, emptyBuild);
  const emptyServer = emptyApp.listen(0);
  const { port } = emptyServer.address() as { port: number };
  const backend = await startBackend({ app: appSource() });

  const browser = await chromium.launch({ executablePath: findBrowser() });
  const app = await browser.newContext({ viewport: { width: 414, height: 896 } });
  const empty = await browser.newContext({ viewport: { width: 414, height: 896 } });
  const person = backend.club.person(MEMBER);
  if (!person) throw new Error(`${MEMBER} is missing`);
  await remember(app, backend.url, {
    country: 'EG',
    languageCode: 'en',
    UI: JSON.stringify({ isFirstTime: false }),
    ...backend.club.signIn(person),
  });

  const appStarts: Start[] = [];
  const emptyStarts: Start[] = [];
  // The first start fills the caches and isn't counted.
  for (let round = 0; round <= ROUNDS; round += 1) {
    const starts = [
      await start(empty, `http://localhost:${port}`),
      await start(app, backend.url),
    ] as const;
    if (round > 0) {
      emptyStarts.push(starts[0]);
      appStarts.push(starts[1]);
    }
  }
  await browser.close();
  await backend.close();
  emptyServer.close();

  const report = (title: string, unit: keyof Start) => {
    const [mine, least] = [appStarts, emptyStarts].map(starts => median(starts, unit));
    const ratio = (mine / least).toFixed(2);
    console.log(`${title.padEnd(24)}${mine.toFixed(0)} / ${least.toFixed(0)} = ${ratio}`);
  };
  console.log('\n                        app / empty app');
  report('Time to the home, ms', 'milliseconds');
  report('Scripts until then, kB', 'kilobytes');
}

function buildEmptyApp(): string {
  const output = fs.mkdtempSync(path.join(os.tmpdir(), 'tavrosa-empty-'));
  expo(['export', '--platform=web', `--output-dir=${output}`], {
    cwd: path.join(__dirname, '..', 'bench', 'empty'),
    stdio: 'ignore',
  });
  return output;
}

async function remember(context: BrowserContext, url: string, entries: Record<string, string>) {
  const page = await context.newPage();
  await page.goto(`${url}/favicon.ico`);
  await page.evaluate(stored => {
    for (const [key, value] of Object.entries(stored)) localStorage.setItem(key, value);
  }, entries);
  await page.close();
}

async function start(context: BrowserContext, url: string): Promise<Start> {
  const page = await context.newPage();
  await page.addInitScript(`(function look() {
    if (document.querySelector('${HOME}')) globalThis.shown = performance.now();
    else requestAnimationFrame(look);
  })()`);
  await page.goto(url);
  await page.waitForFunction(() => 'shown' in globalThis);
  const result = await page.evaluate(() => {
    const { shown } = globalThis as unknown as { shown: number };
    const scripts = performance
      .getEntriesByType('resource')
      .filter(({ name, startTime }) => name.endsWith('.js') && startTime <= shown);
    const bytes = scripts.reduce(
      (sum, script) => sum + (script as PerformanceResourceTiming).decodedBodySize,
      0,
    );
    return { milliseconds: shown, kilobytes: bytes / 1000 };
  });
  await page.close();
  return result;
}

function median(starts: Start[], unit: keyof Start): number {
  const values = starts.map(start => start[unit]).sort((a, b) => a - b);
  return values[Math.floor(values.length / 2)];
}

void main();

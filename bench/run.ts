// npm run bench: this app's browser build, beside an empty app of the same toolchain where that can do the
// same, measured in one run. The ratios tell; the times are those of this computer.
import { chromium } from '@playwright/test';

import { findChromium } from '../scripts/chromium.ts';
import { build } from './measure.ts';
import { measurePractice } from './practice.ts';
import { measureStart } from './start.ts';
import { measureEssay, measureTyping } from './typing.ts';

const app = build('.', 'app');
const gallery = build('.', 'gallery', { EXPO_PUBLIC_GALLERY: '1' });
const empty = build('bench/empty', 'empty');

const browser = await chromium.launch({ executablePath: findChromium() });
await measureStart(browser, app, empty);
await measurePractice(browser, app);
await measureTyping(browser, gallery, empty);
await measureEssay(browser, app, empty);
await browser.close();

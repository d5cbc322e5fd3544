import type { Settings } from './settings';

const element = globalThis.document?.getElementById('app-settings');

/** What the page that serves the app has written into it, so that one web build fits every platform. */
export const pageSettings: Settings = element?.textContent ? JSON.parse(element.textContent) : {};

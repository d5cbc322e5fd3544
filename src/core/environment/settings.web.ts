import type { Settings } from './settings';

const element = globalThis.document?.getElementById('app-settings');

/** The settings that the platform has written into the page, so that one web build works with every platform. */
export const pageSettings: Settings = element?.textContent ? JSON.parse(element.textContent) : {};

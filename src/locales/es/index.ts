import type { PartialCatalogue } from '../types';
import controls from './controls.json';

export const spanish: PartialCatalogue = { controls };

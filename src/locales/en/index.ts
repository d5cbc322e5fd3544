import type { PartialCatalogue } from '../types';
import controls from './controls.json';

export const english: PartialCatalogue = { controls };

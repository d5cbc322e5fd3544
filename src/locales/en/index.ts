import type { PartialCatalogue } from '../types';
import controls from './controls.json';
import others from './others.json';

export const english: PartialCatalogue = { controls, others };

import type { PartialCatalogue } from '../types';

export const english: PartialCatalogue = {};

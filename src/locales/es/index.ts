import type { PartialCatalogue } from '../types';

export const spanish: PartialCatalogue = {};

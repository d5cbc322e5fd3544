/**
 * The platform's records, as far as the app reads them. The platform may leave
 * out any field, so only what identifies a record is required.
 */

export type * from './activation';
export type * from './appointments';
export type * from './clinic';
export type * from './courses';
export type * from './envelope';
export type * from './files';
export type * from './labs';
export type * from './payments';
export type * from './people';
export type * from './primaryCare';
export type * from './queue';
export type * from './scheduling';
export type * from './triage';

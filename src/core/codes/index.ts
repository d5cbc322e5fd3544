export {
  AttendanceStatus,
  type AttendanceStatusCode,
  reasonsToCancel,
  type Way,
  waysEnum,
} from './attendance';
export { paymentMethods } from './payments';
export { professionalTypesID, specialtiesID } from './professionals';
export { couldtConsult, negativeReviewsEnum, positiveReviewsEnum, reviewsEnum } from './ratings';

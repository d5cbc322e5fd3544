export { fieldMasks, formatCpf, isBecomingCpf, type MaskType, maskText } from './maskText';
export { isRecaptchaPage, RECAPTCHA_SILENCE_MS, recaptchaPage } from './recaptchaPage';
export { starsAt } from './starsAt';
export { startTurning, useRotation } from './useRotation';

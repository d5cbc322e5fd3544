export { useNativeDriver, useReducedMotion, useWayIn } from './animation';
export { caretInMask } from './caretInMask';
export { ModalCard } from './ModalCard';
export { fieldMasks, formatCpf, isBecomingCpf, type MaskType, maskText } from './maskText';
export { isRecaptchaPage, RECAPTCHA_SILENCE_MS, recaptchaPage } from './recaptchaPage';
export { starsAt } from './starsAt';
export { Touchable, type TouchableProps } from './Touchable';
export { startTurning, useRotation } from './useRotation';
export { useStarRating } from './useStarRating';

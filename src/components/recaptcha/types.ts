export type RecaptchaHandle = { show: () => void; hide: () => void };

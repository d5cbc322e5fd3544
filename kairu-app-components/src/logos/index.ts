export { orquiloLogo } from './orquilo';
export { sanloLogo } from './sanlo';
export type { LogoArt, LogoColours } from './types';
export { velmoraLogo } from './velmora';

import { orquiloLogo, sanloLogo, velmoraLogo } from 'kairu-app-components/logos';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Logo } from '@/assets/logos/Logo';
import { environment } from '@/core/environment';
import { deviceLanguageCode } from '@/core/i18n/deviceLanguageCode';

const art = { velmora: velmoraLogo, orquilo: orquiloLogo, sanlo: sanloLogo }[environment.brand];
// The language of the phone, which may differ from that of the texts: on a French phone, the texts are Portuguese, but
// the line in the logo is not.
const isPortuguese = deviceLanguageCode() === 'pt';

export const LogoImg = (props: DrawingProps) => <Logo {...props} art={art} isPortuguese={isPortuguese} />;

/** For dark backgrounds. */
export const LogoImgWhite = (props: DrawingProps) => (
  <Logo {...props} art={art} isPortuguese={isPortuguese} isWhite />
);

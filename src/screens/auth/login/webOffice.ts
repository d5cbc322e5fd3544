import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { openInSheet } from '@/platform/browserSheet';

const open = (path: string) => () => void openInSheet(environment.webOfficeUrl + path);

/**
 * The web pages where patients of "orquilo" manage their accounts. Undefined for the other brands, which do
 * that in the app.
 */
export const webOffice =
  ThemeAssets.appType === 'orquilo'
    ? { openLogin: open('/login'), openSignUp: open('/cadastro/') }
    : undefined;

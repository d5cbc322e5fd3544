import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { openInSheet } from '@/platform/browserSheet';

const open = (path: string) => () => void openInSheet(environment.webOfficeUrl + path);

/** Where patients of "orquilo" look after their accounts; the other brands do that in the app. */
export const webOffice =
  ThemeAssets.appType === 'orquilo'
    ? { openLogin: open('/login'), openSignUp: open('/cadastro/') }
    : undefined;

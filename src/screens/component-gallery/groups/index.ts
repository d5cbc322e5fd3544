import type { Section } from '../types';
import { appCounters, appRatings, appSteps, appTextboxes } from './appFeedback';
import { appFields } from './appFields';
import { appMessages } from './appMessages';
import { appBars, appButtons, appIcons, appLinks, appLoaders } from './appWidgets';
import { kairuAttachments, kairuRecaptchas } from './attachments';
import { avatars, headers, progress } from './bars';
import { boxes, expansiveBoxes, tabs } from './boxes';
import { buttons, links, modals } from './buttons';
import { callChat } from './callChat';
import { chips, kairuCheckboxes, kairuRadios } from './choices';
import { logos, vectorImages } from './drawings';
import { ratings, switches, textAreas } from './fields';
import { appFiles } from './files';
import { illustrations } from './illustrations';
import { kairuDropdowns, kairuInputs, searchBoxes } from './inputs';
import { banners, bottomModals, kairuToasts, menus, tooltips } from './notices';
import { olderScreens } from './olderScreens';
import { pageParts } from './pageParts';
import { paymentCards } from './paymentCards';
import { appCheckboxes, appPickers, appRadios } from './selection';
import { shellNotices } from './shellNotices';
import { steppers, tables } from './tables';
import { loaders, tags, texts } from './texts';

/** All sections in the order of the page. Add the group of a new component here. */
export const sections: Section[] = [
  {
    name: 'The design system',
    source: 'kairu-app-components',
    groups: [
      texts,
      buttons,
      links,
      loaders,
      tags,
      boxes,
      expansiveBoxes,
      tabs,
      headers,
      avatars,
      progress,
      steppers,
      tables,
      ratings,
      kairuInputs,
      textAreas,
      searchBoxes,
      kairuDropdowns,
      switches,
      kairuRadios,
      kairuCheckboxes,
      chips,
      modals,
      bottomModals,
      kairuToasts,
      banners,
      tooltips,
      menus,
      kairuAttachments,
      kairuRecaptchas,
      vectorImages,
      logos,
    ],
  },
  {
    name: "The app's own",
    source: 'src/components, in the colours of the brand',
    groups: [
      pageParts,
      appIcons,
      appButtons,
      appFields,
      appPickers,
      appCheckboxes,
      appRadios,
      appLinks,
      appLoaders,
      appBars,
      appMessages,
      shellNotices,
      appSteps,
      appCounters,
      appRatings,
      appTextboxes,
      appFiles,
      callChat,
      paymentCards,
    ],
  },
  {
    name: 'Screens that nothing opens',
    source: 'src/screens, in the app itself',
    groups: [olderScreens],
  },
  {
    name: 'The drawings',
    source: 'src/assets, in the colours of the brand',
    groups: illustrations,
  },
];

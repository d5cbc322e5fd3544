import { TiredMother } from '@/assets/drawings/motherhood';
import { Article } from './Article';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.articles.burnout';

/** Article: how mothers can avoid a burnout. */
export default function Burnout() {
  return (
    <Article
      name="Burnout"
      Art={TiredMother}
      texts={{
        barTitle: `${texts}.maternalNetwork`,
        title: `${texts}.avoidBurnout`,
        opening: [
          `${texts}.phrase1.1`,
          `${texts}.phrase1.2`,
          `${texts}.phrase1.3`,
          `${texts}.phrase1.4`,
          `${texts}.phrase1.5`,
        ],
        tips: [`${texts}.phrase2`, `${texts}.phrase3`, `${texts}.phrase4`, `${texts}.phrase5.1`],
        closing: `${texts}.phrase5.2`,
        community: [`${texts}.toReceive`, `${texts}.andDo`],
      }}
    />
  );
}

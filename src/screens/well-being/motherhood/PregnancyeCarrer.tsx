import { MotherAtWork } from '@/assets/drawings/motherhood';
import { Article } from './Article';

const texts = 'screens:oqPartnersContent.maternalOptionsContainer.supportOptions.articles.pregnancyECareer';

/** Article: how to combine pregnancy and career. */
export default function PregnancyeCarrer() {
  return (
    <Article
      name="PregnancyeCarrer"
      Art={MotherAtWork}
      texts={{
        barTitle: `${texts}.maternalNetwork`,
        title: `${texts}.balancePregnancy`,
        opening: [`${texts}.phrase1.1`, `${texts}.phrase1.2`],
        tips: [
          `${texts}.phrase2`,
          `${texts}.phrase3`,
          `${texts}.phrase4`,
          `${texts}.phrase5`,
          `${texts}.phrase6`,
          `${texts}.phrase7`,
        ],
        community: [`${texts}.toReceive`, `${texts}.andDo`],
      }}
    />
  );
}

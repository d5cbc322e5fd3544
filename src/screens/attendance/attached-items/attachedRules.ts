import { isExamDate } from '@/core/format/isExamDate';

/** What the patient says of a file. The date is unknown until she has begun to write one. */
export type Draft = { legenda: string; isExame: boolean; data?: string };

const texts = 'components:attachmentInputList';

/** The text keys of what has to be mended in each field. */
export function mistakesIn({ legenda, isExame, data }: Draft, now?: Date) {
  const caption = [
    legenda === '' && (`${texts}.captionIsMandatory` as const),
    legenda.includes('.') && (`${texts}.imageNameMustNotContainDots` as const),
  ];
  const date = isExame
    ? [
        !data && (`${texts}.dateIsMandatory` as const),
        data !== undefined && !isExamDate(data, now) && (`${texts}.invalidDate` as const),
      ]
    : [];
  return {
    legenda: caption.filter((mistake) => mistake !== false),
    data: date.filter((mistake) => mistake !== false),
  };
}

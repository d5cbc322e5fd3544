import { isExamDate } from '@/core/format/isExamDate';

/** The patient's description of a file. `data` is undefined until they start to type a date. */
export type Draft = { legenda: string; isExame: boolean; data?: string };

const texts = 'components:attachmentInputList';

/** The text keys of the error messages for each field. */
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

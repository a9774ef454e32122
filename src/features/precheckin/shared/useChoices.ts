import { useState } from 'react';
import type {
  ChosenOption,
  PrecheckinOption,
  PrecheckinQuestion,
} from '@/store/appointments/checkinTypes';

/**
 * What a client chooses among a question's options. The options are those of the first look: an answer
 * isn't lost when the questions are loaded again. `excluding` is the answer, in small letters, that
 * leaves room for no other.
 */
export function useChoices(
  question: PrecheckinQuestion<PrecheckinOption> | undefined,
  excluding?: string,
) {
  const [options, setOptions] = useState(() =>
    [...(question?.data?.datatype?.answers ?? [])].sort((a, b) => a.sortOrder - b.sortOrder),
  );
  const [isTouched, setIsTouched] = useState(false);

  const isExcluding = ({ answer }: PrecheckinOption) => answer.toLowerCase() === excluding;
  const chosen = options.filter(({ isSelected }) => isSelected);
  const isExclusive = chosen.some(isExcluding);

  return {
    options,
    isOpen: (option: PrecheckinOption) => !isExclusive || isExcluding(option),
    /** The client has chosen an option. Those that were ticked beforehand don't count as an answer. */
    isReady: isTouched && chosen.length > 0,
    /** The chosen options, in the form in which they are sent. */
    answers: chosen.map(toAnswer),
    toggle(option: PrecheckinOption) {
      const isSelected = !option.isSelected;
      const endsOthers = isSelected && isExcluding(option);
      setOptions(
        options.map((each) => {
          if (each === option) return { ...each, isSelected };
          return endsOthers ? { ...each, isSelected: false } : each;
        }),
      );
      setIsTouched(true);
    },
    type: (option: PrecheckinOption, clientTypedText: string) =>
      setOptions(options.map((each) => (each === option ? { ...each, clientTypedText } : each))),
  };
}

export type Choices = ReturnType<typeof useChoices>;

/** Whether a client can say more about an option. */
export const takesText = ({ clientTypedText }: PrecheckinOption) =>
  typeof clientTypedText === 'string';

const toAnswer = (option: PrecheckinOption): ChosenOption => ({
  optionID: option.id,
  ...(takesText(option) && { customText: option.clientTypedText }),
});

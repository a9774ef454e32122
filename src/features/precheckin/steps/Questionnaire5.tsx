/*
 * Runs the fifth step, where the client picks from the care that is due. All groups share one
 * `chosen` list: each gets the whole of it and replaces it through `setChosen`. `careAnswer` turns
 * the groups and the choice into the answer.
 */
import { useState } from 'react';
import type { DueItem } from '@/store/appointments/checkinTypes';
import { CheckInStep } from '../shared/CheckInStep';
import { useCheckInStep } from '../shared/useCheckInStep';
import { careAnswer, preventiveGroups } from './dueCare';
import { DueGroup } from './DueGroup';

/** Asks which of the preventive care that is due the pet shall get at the visit. */
export default function Questionnaire5() {
  const { question, goOn } = useCheckInStep(5);
  // Grouped on the first render only, so the groups stay put while the client chooses.
  const [groups] = useState(() => preventiveGroups(question?.data?.datatype?.answers));
  const [chosen, setChosen] = useState<DueItem[]>([]);

  return (
    <CheckInStep
      step={5}
      question={question?.question}
      onNext={() => goOn('Questionnaire6', careAnswer(groups, chosen))}
    >
      {groups.map((group, index) => (
        <DueGroup
          key={group.category}
          {...group}
          index={index}
          chosen={chosen}
          onChange={setChosen}
        />
      ))}
    </CheckInStep>
  );
}

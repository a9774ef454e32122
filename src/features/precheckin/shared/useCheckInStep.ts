import { useRoute, type RouteProp } from '@react-navigation/native';
import { goTo, type RouteParams } from '@/navigation';
import type { StepOf } from '@/navigation/routes';
import { useAppSelector } from '@/store';
import type { PrecheckinAnswer, PrecheckinAnswers } from '@/store/appointments/checkinTypes';

type Step = keyof PrecheckinAnswers;

/**
 * What a step of the check-in asks, and its way on. Each step hands the answers of all steps before it
 * to the next one, with its own in its own place. So going back takes nothing out, and pressing "Next"
 * again replaces what was answered first.
 */
export function useCheckInStep<Position extends Step>(position: Position) {
  const { params } = useRoute<RouteProp<RouteParams, 'Questionnaire2'>>();
  // May be missing: signing out empties the store while the steps are still drawn.
  const question = useAppSelector((state) => state.SCHEDULE_REDUCER.PrecheckinQuestion[position]);

  /** All answers so far, with this step's own in its place, or without one when nothing was answered. */
  const answersWith = (answers?: PrecheckinAnswer['answers']): PrecheckinAnswers => {
    const own = question && answers && { questionID: question.questionID, answers };
    return { ...params?.ansRespose, [position]: own };
  };

  return {
    appointment: params?.key,
    question,
    answersWith,
    goOn: (route: StepOf<'checkIn'>, answers?: PrecheckinAnswer['answers']) =>
      goTo(route, { key: params?.key, ansRespose: answersWith(answers) }),
  };
}

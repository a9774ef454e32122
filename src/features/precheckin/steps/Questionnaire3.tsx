/*
 * Runs the third step, a free text that is kept here while the client types and handed on as the
 * answer to a single option.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import type { RouteParams } from '@/navigation';
import { CheckInStep } from '../shared/CheckInStep';
import { TypedText } from '../shared/TypedText';
import { useCheckInStep } from '../shared/useCheckInStep';

/** The one option that a free text answers. */
const optionID = 1;

/** Asks for whatever else the client wants to say. */
export default function Questionnaire3() {
  const { params } = useRoute<RouteProp<RouteParams, 'Questionnaire3'>>();
  const { question, goOn } = useCheckInStep(3);
  // The route's text only fills the first render; after that the state alone holds what is typed.
  const [text, setText] = useState(params?.userTyedText ?? '');

  // An empty text goes on as undefined, not as an answer with an empty `customText`.
  return (
    <CheckInStep
      step={3}
      question={question?.question}
      onNext={() => goOn('Questionnaire4', text ? { optionID, customText: text } : undefined)}
    >
      <TypedText
        value={text}
        onChange={setText}
        placeholder={question?.data?.datatype?.placeHolder}
        label={question?.question}
        height={92}
        testID="questionnaire3/place_holder_value"
      />
    </CheckInStep>
  );
}

import { StyleSheet, View } from 'react-native';
import { OptionBox } from '@/components/inputs/OptionBox';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { TypedText } from './TypedText';
import { takesText, type Choices } from './useChoices';

/** The options of a question, each with room for the client's own words where it takes them. */
export const OptionList = ({ options, isOpen, toggle, type }: Choices) =>
  options.map((option, index) => (
    <View key={option.id} style={styles.option}>
      <OptionBox
        isSelected={option.isSelected}
        disabled={!isOpen(option)}
        accessibilityHint={option.isSelected ? 'Tap to take it back' : 'Tap to choose'}
        testID={tID(`questionnaire${index}/checkboxlabelaction`)}
        iconTestID={tID(`questionnaire${index}/checkbox_img`)}
        onPress={() => toggle(option)}
      >
        <TextView
          size={15}
          color={isOpen(option) ? Theme.colors.text.secondary : Theme.colors.text.lightSilver}
          testID={tID(`questionnaire${index}/answer_view_answer`)}
          style={styles.text}
        >
          {option.answer}
        </TextView>
      </OptionBox>
      {option.isSelected && takesText(option) && (
        <TypedText
          value={option.clientTypedText ?? ''}
          onChange={(text) => type(option, text)}
          placeholder={option.placeHolder}
          label={option.answer}
          height={74}
          testID={`questionnaire${index}/place_holder_value`}
        />
      )}
    </View>
  ));

const styles = StyleSheet.create({
  option: { gap: 8 },
  text: { flex: 1, paddingVertical: 6 },
});

import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { object, string } from 'yup';
import { IconAssets } from '@/components/assets';
import { useForm } from '@/components/forms/useForm';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { LRVPetCard } from '@/components/pets/LRVPetCard';
import { LRVDatePicker } from '@/components/unlinked/LRVDatePicker';
import { LRVSelection } from '@/components/unlinked/LRVSelection';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { stepButtons } from '@/components/wizard/stepButtons';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { addDays, formatDate, readDate } from '@/foundation/rules/dates';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { startTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAboutPetMore, setSelectedAppointmentType } from '@/store/scheduling/slice';

const required = string().required(' x  This field is required');

const schema = object({
  name: required,
  gender: required,
  isSpayed: required,
  petBirthday: required,
  weight: required,
  color: required,
});

const onlyLetters = (typed: string) => typed.replace(/[^A-Za-z]/g, '');
const onlyDigits = (typed: string) => typed.replace(/\D/g, '');

/** More about a new pet, after its species. */
export default function MoreAbout() {
  const dispatch = useAppDispatch();
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  const species = useAppSelector((state) => state.SCHEDULE_REDUCER.ABOUT_PET.SPECIES.Description);
  const [trace] = useState(() => startTrace('MakeAppointmentGuest.EnterPetDetails'));
  useEffect(() => trace.stop(), [trace]);

  const form = useForm({
    initialValues: {
      name: '',
      gender: '',
      isSpayed: '',
      petBirthday: '',
      weight: '',
      color: '',
    },
    schema,
    onSubmit: (answers) => {
      fireAnalyticEvent('guest_appt_aboutpet_step4');
      dispatch(setAboutPetMore(answers));
      dispatch(setSelectedAppointmentType([]));
      goTo(isClient ? 'VisitType' : 'WhyAreYouComingIn');
    },
  });

  useHeaderAction(stepButtons({ testID: 'schedule/addpet/moreabout/header', closeTo: 'Login' }));

  const { values, setValue, touch } = form;

  const options = (field: 'gender' | 'isSpayed') => ({
    selectedData: values[field],
    onSelect: ({ value }: { value: string }) => setValue(field, value),
    width: pxToPercent(90),
    font: Theme.fonts.PoppinsSemiBold,
    'flex-jc': 'flex-start' as const,
    testID: tID(`schedule/addpet/moreabout/${field === 'gender' ? 'gender' : 'spayed'}`),
  });

  return (
    <WizardPage
      foot={
        form.isValid && (
          <ContinueButton
            title={CommonTexts.NEXT}
            accessibilityHint="Proceed to next step"
            testID={tID('schedule/addpet/moreabout/screen/next')}
            onPress={form.submit}
          />
        )
      }
    >
      {species !== '' && <LRVPetCard breed={species} />}
      <Question text="What is your pet’s name?">
        <LRVTextInput
          {...form.field('name', onlyLetters)}
          returnKeyType="done"
          placeholder={CommonTexts.ENTER_PET_NAME}
          maxLength={30}
          testID={tID('schedule/addpet/moreabout/petname')}
        />
      </Question>
      <Question
        text="What is your pet’s gender?"
        testID={tID('schedule/addpet/moreabout/genderlabel')}
      >
        <LRVSelection data={CommonTexts.GENDER} {...options('gender')} />
      </Question>
      <Question text="Is your pet spayed/neutered?" testID="schedule/addpet/moreabout/spayedlabel">
        <LRVSelection data={CommonTexts.SPAYED} {...options('isSpayed')} />
      </Question>
      <Question
        text="What is your pet’s date of birth?"
        testID={tID('schedule/addpet/moreabout/Dateofbirth')}
      >
        <LRVDatePicker
          type="textinput"
          // The field takes a day to come for "not chosen yet".
          date={readDate(values.petBirthday) ?? addDays(new Date(), 1)}
          onSelect={(date) => setValue('petBirthday', formatDate(date, 'slashDay'))}
          onCancel={() => touch('petBirthday')}
          placeholder="MM/DD/YYYY"
          errorMessage={form.messageOf('petBirthday')}
          iconSrc={IconAssets.calendar_orange}
          fieldTestID="schedule/addpet/moreabout/petBirthdaydate"
          testID={tID('AddPet/Steps/TellUsAboutYourPet/PetDetails/petbirthday')}
        />
      </Question>
      <Question
        text="What is your pet’s weight?"
        testID={tID('schedule/addpet/moreabout/weightlabel')}
      >
        <LRVTextInput
          {...form.field('weight', onlyDigits)}
          returnKeyType="done"
          onBlur={() => {
            setValue('weight', values.weight.replace(/^0+/, ''));
            touch('weight');
          }}
          placeholder="Enter your pet’s weight"
          keyboardType="number-pad"
          isSuffix
          maxLength={3}
          testID={tID('schedule/addpet/moreabout/weight')}
        />
      </Question>
      <Question
        text="What is your pet’s color?"
        testID={tID('schedule/addpet/moreabout/colorlabel')}
      >
        <LRVTextInput
          {...form.field('color', onlyLetters)}
          returnKeyType="done"
          placeholder="Enter your pet’s color"
          maxLength={20}
          testID={tID('schedule/addpet/moreabout/petColor')}
        />
      </Question>
    </WizardPage>
  );
}

interface QuestionProps {
  text: string;
  testID?: string;
  children: ReactNode;
}

const Question = ({ text, testID, children }: QuestionProps) => (
  <View>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      padding-b={4}
      testID={testID}
    >
      {text}
    </TextView>
    {children}
  </View>
);

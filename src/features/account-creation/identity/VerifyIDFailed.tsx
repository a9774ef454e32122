import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { CallCustomerService } from '@/components/core/CallCustomerService';
import { Title } from '@/components/core/Title';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, leaveTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';

const lastTry = 3;

const messages = {
  early: [CreateAccountTexts.VERIFY_ID_FAILED_DESC],
  last: [
    CreateAccountTexts.VERIFY_ID_FAILED_DESC_TWO,
    CreateAccountTexts.VERIFY_ID_FAILED_DESC_THREE,
  ],
  locked: [CreateAccountTexts.VERIFY_ID_FAILED_DESC_THREE],
};

/** The identity check failed: the way to another try, or out once registration is locked. */
export default function VerifyIDFailed() {
  const failures = useAppSelector(
    (state) => state.PERSIST_REDUCER.LOCKED_ACCOUNT_DETAILS.INCORRECT_ATTEMPTS,
  );
  const paddingBottom = useLowerEdge();
  const isLocked = failures > lastTry;
  const message = messages[isLocked ? 'locked' : failures === lastTry ? 'last' : 'early'];

  useTrace('CreateAccountGuest.WrongClientID');

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <ScrollContainerView>
        <View style={[styles.page, { paddingBottom }]}>
          <ImageView
            source={ImageAssets.sad_puppy}
            resizeMode="contain"
            style={styles.picture}
            accessibilityLabel="Sad puppy image"
            accessibilityHint="Image of sad puppy"
            testID={tID('createAccount/verifyIDFailed/failed-img')}
          />
          <Title align="center" color={Theme.colors.text[isLocked ? 'red' : 'orange']}>
            {isLocked
              ? CreateAccountTexts.VERIFY_ID_FAILED_ACCOUNT_LOCKED
              : CreateAccountTexts.VERIFY_ID_FAILED_HEADING}
          </Title>
          {message.map((text) => (
            <TextView key={text} size={15} align="center" color={Theme.colors.text.secondary}>
              {text}
            </TextView>
          ))}
          <View style={styles.call}>
            <CallCustomerService />
          </View>
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel={isLocked ? 'Back' : 'Try again'}
            accessibilityHint={isLocked ? 'Tap to Back' : 'Tap to try again'}
            style={styles.back}
            testID={tID('createAccount/verifyIDFailed/try-again-btn')}
            onPress={() => (isLocked ? leaveTo('Login') : goBack())}
          >
            <ImageView
              source={isLocked ? ImageAssets.back_button : ImageAssets.try_again}
              resizeMode="contain"
              accessible={false}
              style={styles.fill}
              testID={tID('createAccount/verifyIDFailed/try-again-img')}
            />
          </TouchableView>
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: 480,
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 20,
  },
  picture: { width: '100%', maxWidth: 350, aspectRatio: 350 / 279, flexGrow: 0 },
  call: { alignSelf: 'stretch', marginTop: 8 },
  back: { width: 106, height: 44 },
  fill: { width: '100%', height: '100%' },
});

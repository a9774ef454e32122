import { ImageAssets } from '@/components/assets';
import { Title } from '@/components/core/Title';
import { ContainerView, ImageView, TextView } from '@/foundation/primitives';
import { CustomerServiceButton } from './CustomerServiceButton';

export const FAILURE = 'Woof. Something went wrong.';

interface FailureMessageProps {
  /** What to do now, or what has become of the user's change; left out where nothing is known of it. */
  advice?: string;
}

/** Says that something failed, and who can help. */
export const FailureMessage = ({
  advice = 'Try again or tap below to contact customer service.',
}: FailureMessageProps) => (
  <>
    <ContainerView h={247} style={{ alignSelf: 'stretch' }}>
      <ImageView
        source={ImageAssets.sad_puppy}
        w="100%"
        resizeMode="contain"
        accessible={false}
        testID="profile/deleteAccount/failed-img"
      />
    </ContainerView>
    <ContainerView flex-ai="center" padding-v={16}>
      <Title align="center">{FAILURE}</Title>
      <TextView size={15} align="center" padding={12}>
        {advice}
      </TextView>
      <CustomerServiceButton
        title="Chat with customer service"
        hint="Tap to Chat with customer service."
        testID="customer-service-btn"
      />
    </ContainerView>
  </>
);

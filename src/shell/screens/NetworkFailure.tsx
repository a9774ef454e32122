import { Pressable } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { Title } from '@/components/core/Title';
import { LRVModel } from '@/components/overlays/LRVModel';
import { ContainerView, ImageView, TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { CustomerServiceButton } from './CustomerServiceButton';

const OFFLINE = 'Whoops! You’re offline.';

interface NetworkFailureProps {
  onTryAgain: () => void;
}

/**
 * Covers the whole app while the device is offline, an open sheet included: whoever was in the middle of
 * something finds it again.
 */
export default function NetworkFailure(page: NetworkFailureProps) {
  return <LRVModel visible isUrgent aria-label={OFFLINE} content={<OfflinePage {...page} />} />;
}

function OfflinePage({ onTryAgain }: NetworkFailureProps) {
  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.text.white}>
      <ContainerView flex={1} flex-ai="center" flex-jc="center" padding-h={16}>
        <ContainerView w="100%" h={250} style={{ flexShrink: 1 }}>
          <ImageView
            source={ImageAssets.sad_puppy}
            w="100%"
            resizeMode="contain"
            accessible={false}
            testID={tID('networkFailure/failed-img')}
          />
        </ContainerView>
        <Title align="center" padding-t={16}>
          {OFFLINE}
        </Title>
        <TextView size={15} align="center" padding-t={12} padding-b={24}>
          {
            'Please check your internet connection and try again. \n \n Need help now? Tap "Chat with customer service" below.'
          }
        </TextView>
        <CustomerServiceButton
          title="Chat with Customer Service"
          hint="Tap to chat with customer service"
          testID={tID('networkFailure/customer-service-btn')}
        />
        <Pressable
          onPress={onTryAgain}
          style={{ width: 106, height: 44, marginTop: 24 }}
          accessibilityRole="button"
          accessibilityLabel="Try again."
          accessibilityHint="Tap to try again"
          testID={tID('networkFailure/try-again-btn')}
        >
          <ImageView
            source={ImageAssets.try_again}
            resizeMode="contain"
            accessible={false}
            testID={tID('networkFailure/try-again-img')}
          />
        </Pressable>
      </ContainerView>
    </SafeAreaContainerView>
  );
}

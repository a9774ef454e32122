import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { Icon } from '@/components/core/Icon';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { Title } from '@/components/core/Title';
import { TextView, TouchableView } from '@/foundation/primitives';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveTo } from '@/navigation';

interface ConfirmationProps {
  title: string;
  children: ReactNode;
  /** The words of the link that leads home. */
  finishTitle: string;
  onFinish?: () => void;
}

/** Celebrates what was done with a pet. */
export function Confirmation({ title, children, finishTitle, onFinish }: ConfirmationProps) {
  const { height } = useWindowDimensions();
  const paddingBottom = useLowerEdge();

  const finish = () => {
    onFinish?.();
    leaveTo('Home');
  };

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.orange}>
      <ScrollContainerView>
        <LottiePlayer
          source={LottieAnimations.pet_added_success_lottie}
          speed={0.8}
          style={{ height: height / 3 }}
        />
        <Title align="center" color={Theme.colors.text.white} style={styles.title}>
          {title}
        </Title>
        <View style={[styles.panel, { paddingBottom }]}>
          <View style={styles.content}>
            {children}
            <TouchableView
              accessibilityRole="button"
              accessibilityLabel={finishTitle}
              accessibilityHint={`Tap to go ${finishTitle}`}
              testID={tID('arrowicon-image')}
              style={styles.finish}
              onPress={finish}
            >
              <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.orange}>
                {finishTitle}
              </TextView>
              <Icon
                source={IconAssets.orangeForwardArrow}
                size={20}
                accessible={false}
                testID="right-icon-icn"
              />
            </TouchableView>
          </View>
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 20, paddingBottom: 24 },
  panel: {
    flexGrow: 1,
    padding: 20,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: Theme.colors.background.secondary,
  },
  content: { ...column, gap: 16 },
  finish: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});

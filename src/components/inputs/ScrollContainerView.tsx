/*
 * Wraps a ScrollView so that its content can be laid out with short flex properties, while the
 * other properties go to the scroll view itself.
 */
import type { ComponentProps } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { byWidth, plain, styled } from '@/foundation/primitives/styled';

const StyledScrollView = styled(ScrollView, {
  h: byWidth('height'),
  'border-w': byWidth('borderWidth'),
  'border-c': plain('borderColor'),
});

/**
 * `contentContainerStyle` is left out because the component builds it from the flex properties and
 * would overwrite the caller's.
 */
interface ScrollContainerViewProps extends Omit<
  ComponentProps<typeof StyledScrollView>,
  'contentContainerStyle'
> {
  'flex-d'?: ViewStyle['flexDirection'];
  'flex-w'?: ViewStyle['flexWrap'];
  'flex-jc'?: ViewStyle['justifyContent'];
  'flex-ai'?: ViewStyle['alignItems'];
  'flex-ac'?: ViewStyle['alignContent'];
}

/** The scrolling body of a screen. The flex properties lay out its content, which fills it at least. */
export function ScrollContainerView({
  'flex-d': flexDirection,
  'flex-w': flexWrap,
  'flex-jc': justifyContent,
  'flex-ai': alignItems,
  'flex-ac': alignContent,
  ...scrollView
}: ScrollContainerViewProps) {
  // flexGrow 1 stretches short content to the full height, which gives `flex-jc` room to centre or
  // spread it; longer content still scrolls.
  return (
    <StyledScrollView
      {...scrollView}
      contentContainerStyle={{
        flexGrow: 1,
        flexDirection,
        flexWrap,
        justifyContent,
        alignItems,
        alignContent,
      }}
    />
  );
}

import { useState, type ComponentProps } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { byWidth, plain, styled } from '@/foundation/primitives/styled';
import { makeScrollMoves, ScrollMoves } from './ScrollMoves';

const StyledScrollView = styled(ScrollView, {
  h: byWidth('height'),
  'border-w': byWidth('borderWidth'),
  'border-c': plain('borderColor'),
});

interface ScrollContainerViewProps extends Omit<
  ComponentProps<typeof StyledScrollView>,
  'contentContainerStyle' | 'horizontal'
> {
  /** These lay out the content, which fills at least the view. */
  'flex-d'?: ViewStyle['flexDirection'];
  'flex-w'?: ViewStyle['flexWrap'];
  'flex-jc'?: ViewStyle['justifyContent'];
  'flex-ai'?: ViewStyle['alignItems'];
  'flex-ac'?: ViewStyle['alignContent'];
}

/** The scrolling body of a screen. */
export function ScrollContainerView({
  'flex-d': flexDirection = 'column',
  'flex-w': flexWrap = 'nowrap',
  'flex-jc': justifyContent = 'flex-start',
  'flex-ai': alignItems = 'stretch',
  'flex-ac': alignContent = 'flex-start',
  children,
  onScroll,
  onContentSizeChange,
  ...others
}: ScrollContainerViewProps) {
  const [moves] = useState(makeScrollMoves);
  return (
    <StyledScrollView
      // A button answers to the first tap, also while the keyboard is open.
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...others}
      onScroll={(event) => {
        onScroll?.(event);
        moves.tell();
      }}
      onContentSizeChange={(width, height) => {
        onContentSizeChange?.(width, height);
        moves.tell();
      }}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        flexGrow: 1,
        flexDirection,
        flexWrap,
        justifyContent,
        alignItems,
        alignContent,
      }}
    >
      <ScrollMoves value={moves.listen}>{children}</ScrollMoves>
    </StyledScrollView>
  );
}

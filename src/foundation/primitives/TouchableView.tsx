/*
 * Makes a touchable with short style properties and wraps it so that `disabled` also switches off
 * its pointer events. Unlike in `ContainerView`, paddings and margins for top and bottom follow
 * the window's width here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { borders, flexLayout } from './box';
import { byWidth, plain, styled } from './styled';

/**
 * Pairs come before single sides so that a side's own value wins.
 */
const StyledTouchable = styled(TouchableOpacity, {
  ...flexLayout,
  ...borders,
  padding: byWidth('padding'),
  'padding-v': byWidth('paddingTop', 'paddingBottom'),
  'padding-h': byWidth('paddingRight', 'paddingLeft'),
  'padding-t': byWidth('paddingTop'),
  'padding-r': byWidth('paddingRight'),
  'padding-b': byWidth('paddingBottom'),
  'padding-l': byWidth('paddingLeft'),
  margin: byWidth('margin'),
  'margin-v': byWidth('marginTop', 'marginBottom'),
  'margin-h': byWidth('marginRight', 'marginLeft'),
  'margin-t': byWidth('marginTop'),
  'margin-r': byWidth('marginRight'),
  'margin-b': byWidth('marginBottom'),
  'margin-l': byWidth('marginLeft'),
  bg: plain('backgroundColor'),
});

/** A touchable that dims while pressed. While disabled it leaves taps to what lies around it. */
export const TouchableView = (props: ComponentProps<typeof StyledTouchable>) => (
  <StyledTouchable
    {...props}
    style={props.disabled ? [styles.disabled, props.style] : props.style}
  />
);

/**
 * Stands first in the style list above, so a caller's own `pointerEvents` wins over it. It is read
 * only when a component renders, by which time this constant is set.
 */
const styles = StyleSheet.create({ disabled: { pointerEvents: 'none' } });

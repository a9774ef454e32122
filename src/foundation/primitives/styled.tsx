import { type ComponentPropsWithRef, type ComponentType } from 'react';
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { pxToPercent, pxToPercentHeight } from '@/foundation/theme/scaling';

type AnyStyle = ViewStyle & TextStyle & ImageStyle;
export type Length = number | `${number}%` | 'auto';

/** What a short property sets: its value and the other properties give a piece of style. */
export type Rule<V> = (value: V, props?: Record<string, unknown>) => AnyStyle;

/** One rule for each short property. A later one wins where two set the same style. */
export type Rules = Record<string, Rule<any>>;

/** 0, an empty text and the like count as not given. */
type StyleProps<R extends Rules> = {
  [P in keyof R]?: Parameters<R[P]>[0] | 0 | '' | false | null;
};

const setAll = (styles: (keyof AnyStyle)[], value: unknown): AnyStyle =>
  Object.fromEntries(styles.map((style) => [style, value]));

/** The value as it is. */
export const plain =
  <S extends keyof AnyStyle>(style: S): Rule<NonNullable<AnyStyle[S]>> =>
  (value) =>
    setAll([style], value);

/** A length that grows with the window's width. */
export const byWidth =
  (...styles: (keyof AnyStyle)[]): Rule<Length> =>
  (value) =>
    setAll(styles, pxToPercent(value));

/** A length that grows with the window's height. */
export const byHeight =
  (...styles: (keyof AnyStyle)[]): Rule<Length> =>
  (value) =>
    setAll(styles, pxToPercentHeight(value));

/**
 * Makes a component that takes short style properties and hands everything else to `Component`. A
 * caller's own `style` wins over them. Each combination of values is worked out once. `base` is the
 * style that stands beneath the properties', `defaults` what `Component` is given otherwise.
 */
export function styled<C extends ComponentType<any>, R extends Rules>(
  Component: C,
  rules: R,
  { base, defaults }: { base?: Rule<Record<string, unknown>>; defaults?: object } = {},
) {
  type Passed = ComponentPropsWithRef<C>;
  const known = new Map<string, AnyStyle>();
  const isRule = new Set(Object.keys(rules));

  const compute = (props: Record<string, unknown>) => {
    const style = base?.(props) ?? {};
    for (const [name, rule] of Object.entries(rules)) {
      if (props[name]) Object.assign(style, rule(props[name], props));
    }
    return StyleSheet.create({ style }).style;
  };

  return function Styled(props: Omit<Passed, keyof R> & StyleProps<R>) {
    const given = props as Record<string, unknown>;
    const passed: Record<string, unknown> = { ...defaults };
    let key = '';
    for (const name in given) {
      const value = given[name];
      if (!isRule.has(name)) passed[name] = value;
      else if (value) key += `${name}${typeof value === 'number' ? '=' : ':'}${value as string};`;
    }
    let style = known.get(key);
    if (!style) known.set(key, (style = compute(given)));
    passed.style = given.style ? [style, given.style] : style;
    return <Component {...(passed as Passed)} />;
  };
}

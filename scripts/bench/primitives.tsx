import { registerRootComponent } from 'expo';
import { useState, type ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { View } from 'react-native';
import { ContainerView } from '@/foundation/primitives/ContainerView';

const COUNT = 500;
const ROUNDS = 41;

const styled = () => (
  <ContainerView flex-d="row" padding-h={8} margin-t={4} bg="#FFFFFF" border-r={6} w={40} h={20} />
);
const plain = () => (
  <View
    style={{
      flexDirection: 'row',
      paddingHorizontal: 8,
      marginTop: 4,
      backgroundColor: '#FFFFFF',
      borderRadius: 6,
      width: 40,
      height: 20,
    }}
  />
);

/** Draws trees of both kinds in turn; the page's title then holds the ratio of their medians. */
function Bench() {
  const [tree, setTree] = useState<ReactNode>(null);

  const time = (draw: () => ReactNode) => {
    flushSync(() => setTree(null));
    const start = performance.now();
    flushSync(() =>
      setTree(Array.from({ length: COUNT }, (_, key) => <View key={key}>{draw()}</View>)),
    );
    return performance.now() - start;
  };

  const measure = () => {
    const rounds = Array.from({ length: ROUNDS }, () => [time(styled), time(plain)]);
    const median = (kind: number) =>
      rounds.map((round) => round[kind]).sort((a, b) => a - b)[Math.floor(ROUNDS / 2)];
    document.title = `${median(0) / median(1)}`;
  };

  return <View onLayout={() => setTimeout(measure, 500)}>{tree}</View>;
}

registerRootComponent(Bench);

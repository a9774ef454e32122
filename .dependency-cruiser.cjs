/** From the roof to the ground. A floor imports from itself and from those after it. */
const floors = [
  ['shell', '^src/shell/'],
  ['features', '^src/features/'],
  ['components', '^src/components/(?!assets/|contracts)'],
  ['store', '^src/store/'],
  ['foundation', '^src/foundation/'],
  ['navigation', '^src/navigation/'],
  ['platform', '^src/platform/'],
  ['pictures', '^src/components/assets/'],
];

// The order of `floors` is the rule itself: the spread at the end makes one rule for each floor
// but the first and forbids it the floors listed before it. Because slice(1) shifts the index by
// one, slice(0, index + 1) holds exactly the floors above: for components the index is 1, so shell
// and features are forbidden. Moving a row changes what is allowed; test files are exempt from
// these rules. In features-are-neighbours, $1 repeats the area captured in `from`, so an area may
// import itself but not a sibling.
module.exports = {
  forbidden: [
    { name: 'no-circles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'no-missing-module',
      comment: 'Only some builds carry the two named here; the code goes on without them.',
      severity: 'error',
      from: {},
      to: {
        couldNotResolve: true,
        pathNot: '^(react-native-twilio-video-webrtc|@twilio/conversations)$',
      },
    },
    {
      name: 'features-are-neighbours',
      comment: 'What two areas share belongs into the kit or below.',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/', pathNot: '^src/features/$1/' },
    },
    ...floors.slice(1).map(([name, path], index) => ({
      name: `${name}-imports-from-below`,
      severity: 'error',
      from: { path, pathNot: '\\.test\\.tsx?$' },
      to: { path: floors.slice(0, index + 1).map(([, above]) => above) },
    })),
  ],
  options: {
    doNotFollow: { path: ['node_modules', '\\.(png|json|ttf)$'] },
    exclude: { path: '^(dist|\\.expo|\\.look)/' },
    // Types vanish in the build: they may come from anywhere.
    tsPreCompilationDeps: false,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.js', '.json'],
      conditionNames: ['import', 'require', 'node', 'default', 'react-native'],
    },
  },
};

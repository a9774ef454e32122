/** Nobody shakes a browser: `testHooks.go("Developer")` opens the developer menu. */
export const onShake = () => () => undefined;

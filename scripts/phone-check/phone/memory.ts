/** What a phone keeps while the app isn't running. */
export const makeMemory = () => ({
  stored: new Map([['lorvane/PERSIST_REDUCER', JSON.stringify({ onBoardinDone: true })]]),
  secrets: new Map<string, string>(),
  files: new Map<string, string>(),
});

export type Memory = ReturnType<typeof makeMemory>;

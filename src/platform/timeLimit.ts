/** A page keeps its user waiting for so long, in milliseconds. */
export const PATIENCE = 20_000;

/** The limit for a question that only makes sure: without an answer, what the user wants goes on. */
export const SHORT_PATIENCE = 3000;

/** Fails with `message` when the work takes longer; what comes later is dropped. */
export async function withTimeLimit<T>(
  work: Promise<T>,
  milliseconds: number,
  message: string,
): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(message)), milliseconds);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}

import type { FC } from 'react';

interface LRVPasswordRulesProps {
  data: readonly { id: string; value: string; key?: string }[];
  passwordText: string;
}

/** The rules for a password, ticked off while it is typed. */
export const LRVPasswordRules: FC<LRVPasswordRulesProps> = () => null;

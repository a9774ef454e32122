/*
 * Shows LRVParagraph with two sentences, enough text to wrap on a narrow screen.
 */
import { LRVParagraph } from '@/components/unlinked/LRVParagraph';

export const Long = () => (
  <LRVParagraph text="Puppies see the vet every three weeks until they are four months old. After that, once a year will do, unless something is not quite right." />
);

/*
 * Renders one LRVDoubleButton with two questions, two labelled icon choices and a bottom button;
 * all three actions share one handler that returns undefined.
 */
import { IconAssets } from '@/components/assets';
import { LRVDoubleButton } from '@/components/unlinked/LRVDoubleButton';

const nothing = () => undefined;

export const WithCall = () => (
  <LRVDoubleButton
    title="Have we met?"
    title2="Has your pet been with us before?"
    leftIconName="Yes"
    rightIconName="Not that I remember"
    imgLeftSrc={IconAssets.dogIcon}
    imgRightSrc={IconAssets.catIcon}
    leftAction={nothing}
    rightAction={nothing}
    bottomButton="Call us"
    bottomAction={nothing}
  />
);

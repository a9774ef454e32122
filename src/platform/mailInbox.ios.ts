import { openLink } from './links';

export const openMailInbox = () => openLink('message://');

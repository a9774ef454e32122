import { LRVCheckBoxItem } from '@/components/pets/LRVCheckBoxItem';

export const Open = () => <LRVCheckBoxItem label="Biscuit" />;
export const Chosen = () => <LRVCheckBoxItem label="Biscuit" isSelected />;

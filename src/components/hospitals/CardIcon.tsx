export { CardIcon } from '@/components/core/CardIcon';

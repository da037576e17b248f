export { useScreenBackButton } from '@/ui/hooks';

export { FormScreen } from '@/ui/FormScreen';

export { RoadScreen } from '@/ui/RoadScreen';

/** The page of a payment provider. */
export { LoadedWebPage as ProviderPage } from '@/ui/LoadedWebPage';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

export const AddFamilyMemberButton = () => (
  <Button
    size="block"
    style={{ marginTop: 8 }}
    onPress={() => navigationStore.navigateTo('velkoraAddFamilyMemberScreen')}
  >
    {translate('VELKORA_ADD_FAMILY_MEMBER')}
  </Button>
);

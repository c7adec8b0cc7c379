import { Drawer } from '@/design-system/drawer/Drawer';
import { useEnvContext } from '@/services/environment/useEnvContext';
import { isDevelopmentBuild, loginBuild, type TestAccount, type TestAccounts } from '../loginBuild';
import { listTestAccounts } from './testAccounts';

interface AutofillDrawerProps {
  visible: boolean;
  /** For a build that brings none. */
  accounts?: TestAccounts;
  onSelect: (account: TestAccount) => void;
  onClose: () => void;
}

/** Lets a tester pick an account in place of typing it. */
export function AutofillDrawer({ visible, accounts, onSelect, onClose }: AutofillDrawerProps) {
  const { getBusinessUnit, getMarket } = useEnvContext();
  if (!isDevelopmentBuild()) return null;

  const rows = listTestAccounts(loginBuild.testUsers ?? accounts, getBusinessUnit(), getMarket());
  return (
    <Drawer
      show={visible}
      autoHeight
      appendToRoot
      title="Select Test Account"
      items={rows.map(
        ({ username, description }) => `${username} ${description ? `- (${description})` : ''}`,
      )}
      onItemClick={(place) => {
        if (rows[place]) onSelect(rows[place]);
        onClose();
      }}
      onClose={onClose}
    />
  );
}

import { useState } from 'react';
import { Switch } from '@/design-system/choice/Switch';
import { EntryCard } from '@/design-system/entry-card/EntryCard';

interface SwitchItemProps {
  title: string;
  isSwitchChecked?: boolean;
  /** Is told the position that the client asks for. Without it the switch moves by itself. */
  onSwitchChange?: (isChecked: boolean) => void;
}

export function SwitchItem({ title, isSwitchChecked = false, onSwitchChange }: SwitchItemProps) {
  const [own, setOwn] = useState<boolean>();
  const isChecked = own ?? isSwitchChecked;
  return (
    <EntryCard
      title={title}
      customRightContent={
        <Switch
          aria-label={title}
          isChecked={isChecked}
          onClick={() => (onSwitchChange ?? setOwn)(!isChecked)}
        />
      }
    />
  );
}

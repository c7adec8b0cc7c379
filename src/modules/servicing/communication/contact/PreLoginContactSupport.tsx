import { memo } from 'react';
import { L2PageWithHeader } from '@/modules/shared/communication/L2PageWithHeader';
import { useContactTexts } from '../useContactTexts';
import { Contact } from './Contact';

export const PreLoginContactSupport = memo(function PreLoginContactSupport() {
  const t = useContactTexts('tab');
  return (
    <L2PageWithHeader backLabel={t('contact')} showBell={false} showChat={false}>
      <Contact />
    </L2PageWithHeader>
  );
});

/*
 * Puts the same Contact entries on a page with a back label, handing them no log-in state.
 */
import { memo } from 'react';
import { GreyPage } from '../../common/GreyPage';
import { useContactTexts } from '../useContactTexts';
import { Contact } from './Contact';

export const PreLoginContactSupport = memo(function PreLoginContactSupport() {
  const t = useContactTexts('tab');
  return (
    <GreyPage backLabel={t('contact')}>
      <Contact />
    </GreyPage>
  );
});

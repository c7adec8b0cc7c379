import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { SimpleCard } from '@/design-system/cards/SimpleCard';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { TopBar } from '@/design-system/top-bar/TopBar';
import { InfoColored } from '@/icons/InfoColored';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { AppEvent } from '@/services/events/AppEvent';
import { useEmitEvent } from '@/services/events/useEmitEvent';
import styles from './NoCifScreen.module.css';

interface NoCifScreenProps {
  /** In place of the note that the manager has no clients. */
  children?: ReactNode;
}

/** Takes the home's place when there is nothing that it could show. The only way on is to log out. */
export function NoCifScreen({ children }: NoCifScreenProps) {
  const { t } = useTranslation();
  const isDesktop = useIsDesktop();
  const emit = useEmitEvent();
  useHideShellBars();
  return (
    <>
      {/* The side navigation of a desktop has a log-out button of its own. */}
      {!isDesktop && (
        <TopBar showBell={false} showChat={false} onLogout={() => emit(AppEvent.LogoutAction)} />
      )}
      <div className={styles.message}>
        {children ?? (
          <SimpleCard
            icon={<InfoColored aria-hidden />}
            title={t('pages.product.noCifScreen.message')}
            content=""
          />
        )}
      </div>
    </>
  );
}

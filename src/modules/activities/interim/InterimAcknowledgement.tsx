/*
 * Shows the outcome of a request for an interim statement, which it reads from the activities
 * store and not from props or the address. The stored status picks a record with the animation and
 * the text keys. The same texts and button then go into a dialog on a desktop or a drawer
 * elsewhere, and the button and the closing of either one lead back to the landing through the
 * same function.
 */
import { useTranslation } from 'react-i18next';
import { Navigate, useNavigate } from 'react-router';
import { exclamationAnimation } from '@/assets/animations/exclamation';
import { successTickAnimation } from '@/assets/animations/successTick';
import { AnimationPlayer } from '@/design-system/animation/AnimationPlayer';
import { PillButton } from '@/design-system/button/PillButton';
import { Dialog } from '@/design-system/dialog/Dialog';
import { Drawer } from '@/design-system/drawer/Drawer';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { useIsDesktop } from '@/design-system/responsive/useIsDesktop';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { InterimStatus } from '../api';
import { LANDING_PATH } from '../routes';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import styles from './InterimAcknowledgement.module.css';

/**
 * Two statuses have a record. Another one, such as ALREADY_REQUESTED or the empty status, finds
 * none and leads to the landing, so a further result needs an entry here.
 */
const RESULTS = [
  {
    status: InterimStatus.SUBMITTED,
    animation: successTickAnimation,
    keys: { heading: 'allSet', content: 'successContent', info: 'successInfo', button: 'done' },
  },
  {
    status: InterimStatus.FAILED,
    animation: exclamationAnimation,
    keys: { heading: 'issueMsg', content: 'issueContent', info: 'issueInfo', button: 'okay' },
  },
];

/** Tells whether the request for an interim statement was taken. Without a request there is nothing to tell. */
export function InterimAcknowledgement() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.components.interimStatements' });
  const navigate = useNavigate();
  const isDesktop = useIsDesktop();
  const status = useActivitiesHistoryStore((state) => state.interimStatementStatus);
  const result = RESULTS.find((known) => known.status === status);
  // This return has to stay below the hooks, because React needs the same hooks to run in each
  // render and the status can change between renders. With `replace`, the browser's back button
  // doesn't return to this address only to be sent away again.
  if (!result) return <Navigate to={LANDING_PATH} replace />;

  const { animation, keys } = result;
  // Leaving changes only the address. The status stays in the store until something else sets it.
  const leave = () => navigate(LANDING_PATH, { replace: true });
  // Texts and button are separate elements because the dialog takes them in two slots, while the
  // drawer holds both in its one content. The extra class marks the failure's first paragraph.
  const texts = (
    <div className={styles.texts}>
      <p className={joinClasses(styles.content, status === InterimStatus.FAILED && styles.issue)}>
        {t(keys.content)}
      </p>
      <p>{t(keys.info)}</p>
    </div>
  );
  const button = (
    <PillButton type="button" variant="lightPrimary" size="large" isFullWidth onClick={leave}>
      {t(keys.button)}
    </PillButton>
  );

  // Dialog and drawer are open for as long as the page is shown; no state closes them. They go
  // away when `leave` changes the route and the page unmounts.
  return (
    <PageLayout variant="gradient">
      <div className={isDesktop ? styles.panel : styles.page}>
        <div className={styles.mark}>
          <AnimationPlayer className={styles.animation} animationData={animation} loop={false} />
          <h1 className={styles.heading}>{t(keys.heading)}</h1>
        </div>
        {isDesktop ? (
          <Dialog
            isOpen
            enableKeyboardNavigation
            onClose={leave}
            overlayClassName={styles.dialogPlace}
            dialogClassName={styles.dialog}
            dialogAriaLabel="Interim statement result dialog"
            content={texts}
            customFooter={button}
          />
        ) : (
          <Drawer
            show
            onClose={leave}
            title={t(keys.heading)}
            customHeader={false}
            height="var(--drawer-height)"
            overlayClassName={styles.drawerPlace}
            customContent={
              <div className={styles.drawerContent}>
                {texts}
                {button}
              </div>
            }
          />
        )}
      </div>
    </PageLayout>
  );
}

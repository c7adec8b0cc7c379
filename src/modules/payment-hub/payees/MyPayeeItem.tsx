/*
 * Draws a payee as two neighbouring buttons. The wide one follows the payee's own link, while the
 * small one puts the payee into the store, where the detail drawer picks him up. Nothing is handed
 * back to the list.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Info } from '@/icons/Info';
import { useFollowLink } from '@/services/navigation/useFollowLink';
import rowStyles from '../common/Row.module.css';
import { SvgArrowUpRight } from '../icons/transactionTiles';
import type { MyPayee } from '../records/payeeRecords';
import { useMyPayeesStore } from '../stores/useMyPayeesStore';
import styles from './MyPayeeItem.module.css';

/** One payee: the row leads to paying him, its button to his details. */
export const MyPayeeItem = memo(function MyPayeeItem({ myPayee }: { myPayee: MyPayee }) {
  const { t } = useTranslation();
  const followLink = useFollowLink();
  // The title also goes into the spoken label of the details button, so a missing one becomes
  // empty text.
  const { title = '', description, accountNumber, link } = myPayee;

  const openDetail = () => {
    // Reading the store at the click avoids a subscription, so the memoised row does not draw
    // again when the selection or the open flag changes.
    const { setSelectedMyPayee, setIsMyPayeeDetailOpen } = useMyPayeesStore.getState();
    // The payee goes in before the flag, so that the drawer does not open on the one chosen
    // earlier.
    setSelectedMyPayee(myPayee);
    setIsMyPayeeDetailOpen(true);
  };

  // The buttons are siblings because HTML allows no button inside another. Without a description,
  // the account number takes over the description's style.
  return (
    <div className={styles.container}>
      <button type="button" className={rowStyles.cardContainer} onClick={() => followLink(link)}>
        <div className={rowStyles.icon}>
          <SvgArrowUpRight aria-hidden />
        </div>
        <div className={`${rowStyles.content} ${styles.content}`}>
          <div className={rowStyles.destination}>{title}</div>
          <div className={rowStyles.secondaryContent}>
            {description && <div className={rowStyles.description}>{description}</div>}
            <div className={description ? styles.accountNumber : rowStyles.description}>{accountNumber}</div>
          </div>
        </div>
      </button>
      <button
        type="button"
        className={styles.infoButton}
        aria-label={t('pages.landing.tab.myPayees.details', { name: title })}
        aria-haspopup="dialog"
        onClick={openDetail}
      >
        <Info width={20} height={20} aria-hidden />
      </button>
    </div>
  );
});

/*
 * Shows the client's risk rating with its link and description, read from the shared investment
 * store. After drawing, an effect starts the request unless the store says that one has been made,
 * so several boxes share one answer. Nothing is drawn until the profile has at least one field.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { RiskProfileIcon } from '@/assets/holdings/RiskProfileIcon';
import { Question } from '@/icons/Question';
import { LegacyNativeAction } from '@/services/bridge/records';
import { useLegacyNativeHandlerSdk } from '@/services/bridge/useLegacyNativeHandlerSdk';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { useInvestmentStore } from '../model/useInvestmentStore';
import { useRiskRatingData } from '../product-data/useRiskRatingData';
import styles from './InvestmentsWqm.module.css';

/** The client's risk profile. Asked for once, by whichever box is drawn first. */
export function InvestmentsWqm() {
  const { t } = useTranslation();
  const { goto } = useRouterDirection(useNavigate());
  const { handle } = useLegacyNativeHandlerSdk();
  const { getWqmData } = useRiskRatingData();
  const isAskedFor = useInvestmentStore((state) => state.investmentWqmDataLoaded);
  const profile = useInvestmentStore((state) => state.investmentWqmData);

  // Without a dependency list this runs after every render, and the flag ends the later runs at
  // once. Should the flag be cleared, the subscription above draws the box again and the profile
  // is asked for anew.
  useEffect(() => {
    // Another box may have asked since this one was drawn.
    const store = useInvestmentStore.getState();
    // isAskedFor holds the value from the render. When two boxes are drawn together both hold
    // false, and only the fresh read shows the second that the first has already asked.
    if (isAskedFor || store.investmentWqmDataLoaded) return;
    // Set before the request starts, not when it ends, so that no other box asks while the answer
    // is on its way.
    store.setInvestmentWqmDataLoaded(true);
    // The box itself tells of a failure.
    getWqmData().catch(() => {});
  });

  // The await inside the try is what lets a rejected call end here instead of going unhandled.
  const explain = async () => {
    try {
      await handle(LegacyNativeAction.DIALOG, '', t('pages.product.wqmError'));
    } catch {
      // Only the phone app has that dialog.
    }
  };

  // Stands below all the hooks, so that they still run while the profile is empty.
  if (Object.keys(profile).length === 0) return null;
  const { wqmRatingText, description, deeplink, wqmUnavailable } = profile;
  // Without a deeplink the rating stays visible but its button is disabled. The question mark
  // appears only where wqmUnavailable is set, and opens the explanation.
  return (
    <section className={styles.box}>
      <div className={styles.header}>
        <RiskProfileIcon aria-hidden />
        <h4 className={styles.title}>{t('pages.product.investmentProfile')}</h4>
        <button
          type="button"
          className={styles.link}
          data-analytics-id="investmentWqm"
          disabled={!deeplink}
          onClick={() => deeplink && goto(deeplink)}
        >
          {wqmRatingText}
        </button>
        {wqmUnavailable && (
          <button
            type="button"
            className={styles.question}
            aria-label={t('pages.product.wqmError')}
            onClick={explain}
          >
            <Question width={16} height={16} color="#0473EA" aria-hidden />
          </button>
        )}
      </div>
      {description && <p className={styles.description}>{description}</p>}
    </section>
  );
}

/*
 * Lets a client choose a portfolio and request its interim statement. The portfolios and the label
 * to begin with come from the activities store, the choice is kept in local state, and
 * useInterimRequest sends it and tells whether a request is under way. The notice for a repeated
 * request takes no props: it follows the status in the store and opens for one value of it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigate } from 'react-router';
import { Dialog } from '@/design-system/dialog/Dialog';
import { EntryCard } from '@/design-system/entry-card/EntryCard';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { CaretDown } from '@/icons/CaretDown';
import { HeroCurrentAccount } from '@/icons/HeroCurrentAccount';
import { IllustrationError } from '@/icons/IllustrationError';
import { LandingClientFooter } from '@/modules/shared/client-footer/LandingClientFooter';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { InterimStatus } from '../api';
import { ActivitiesLoadingOverlay } from '../common/ActivitiesLoadingOverlay';
import { LANDING_PATH } from '../routes';
import { useActivitiesHistoryStore } from '../stores/useActivitiesHistoryStore';
import styles from './InterimStatement.module.css';
import { PortfolioChooser } from './PortfolioChooser';
import { parsePortfolioLabel } from './parsePortfolioLabel';
import { useInterimRequest } from './useInterimRequest';

/** The client picks a portfolio, at first the one whose statements he has seen, and asks for that of the running month. */
export function InterimStatement({ isDesktop }: { isDesktop: boolean }) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.components' });
  const { back } = useRouterDirection(useNavigate());
  const { send, isSending } = useInterimRequest();
  const portfolioList = useActivitiesHistoryStore((state) => state.portfolioList);
  const shownLabel = useActivitiesHistoryStore((state) => state.selectedPortfolioLabel);
  // The initial value counts on the first render alone, so a later change of the list or label in
  // the store doesn't move the choice. A label that matches nothing gives the first portfolio, and
  // an empty list gives undefined.
  const [chosen, setChosen] = useState(
    portfolioList.find(({ label }) => label === shownLabel) ?? portfolioList[0],
  );
  // The card sets this to !isSending, so a press on it during a request leaves the chooser shut
  // and the choice as it was sent.
  const [isChoosing, setChoosing] = useState(false);
  // The fallback gives the parser text even without a portfolio. The label '118091-1 (SN)' gives
  // '118091-1' and 'SN', which the card shows as title and description.
  const { portfolioNo, investmentCenter } = parsePortfolioLabel(chosen?.label ?? '');

  return (
    <>
      <PageLayout variant="gradient" enableBottomSafeArea={false}>
        <FormLayout
          footerDesignStyle="pill"
          header={{ leadingAction: () => back() }}
          footer={{
            cornerCardTheme: 'light',
            enableBottomSafeArea: true,
            ctas: [
              {
                label: t('request'),
                size: 'large',
                className: styles.request,
                // Without a portfolio the button does nothing and the page stays. What is sent is
                // the option's value, not the label on the card.
                onClick: () => chosen && send(chosen.value),
              },
            ],
          }}
        >
          <div className={styles.column}>
            <h1 className={styles.title}>{t('selectPortfolio')}</h1>
            <EntryCard
              className={styles.card}
              aria-haspopup="dialog"
              aria-label={`${t('selectPortfolio')} ${portfolioNo} ${investmentCenter}`}
              title={portfolioNo}
              data-analytics-disabled="true"
              description={investmentCenter}
              leftIcon={<HeroCurrentAccount aria-hidden />}
              rightIcon={<CaretDown color="black" aria-hidden />}
              onClick={() => setChoosing(!isSending)}
            />
          </div>
          <div className={styles.column}>
            <LandingClientFooter />
          </div>
        </FormLayout>
      </PageLayout>
      <PortfolioChooser
        isOpen={isChoosing}
        isDesktop={isDesktop}
        options={portfolioList}
        chosen={chosen}
        onChoose={(option) => {
          // Choosing also closes the list. Closing it without a choice keeps the previous
          // portfolio.
          setChosen(option);
          setChoosing(false);
        }}
        onClose={() => setChoosing(false)}
      />
      <AlreadyRequestedNotice />
      {isSending && <ActivitiesLoadingOverlay />}
    </>
  );
}

/**
 * Tells the client that this statement was already requested. It is rendered all the time, and the
 * stored status alone opens it.
 */
function AlreadyRequestedNotice() {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.components.interimStatements' });
  const navigate = useNavigate();
  const status = useActivitiesHistoryStore((state) => state.interimStatementStatus);

  const leave = () => {
    // The status has to be emptied, or the notice would open again on the next visit to this page.
    // getState fetches the setter without another subscription.
    useActivitiesHistoryStore.getState().setInterimStatementStatus('');
    // The form's address is replaced, so going back from the landing doesn't lead to the form
    // again.
    navigate(LANDING_PATH, { replace: true });
  };

  return (
    <Dialog
      appendToRoot
      enableKeyboardNavigation
      onClose={leave}
      isOpen={status === InterimStatus.ALREADY_REQUESTED}
      icon={<IllustrationError aria-hidden />}
      title={t('existingCifTitle')}
      content={t('existingCifContent')}
      actions={[{ type: 'overlayPrimary', label: t('okay'), onClick: leave }]}
    />
  );
}

import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { PageWithTopBar } from '@/design-system/page-layout/PageWithTopBar';
import { lazyPage } from '@/modules/shared/frame/lazyPage';
import { RetryBoundary } from '@/modules/shared/frame/RetryBoundary';
import { useHideShellBars } from '@/modules/shared/frame/useHideShellBars';
import { ModuleName } from '@/services/configuration/moduleName';
import { useCaughtBack } from '@/services/navigation/useCaughtBack';
import { useReturnToRow } from '../common/useReturnToRow';
import { getProductGroupName } from '../model/groupTexts';
import { L2Page, useProductDataStore } from '../model/useProductDataStore';
import styles from './DetailPageFrame.module.css';

const ProductDetailPage = lazyPage(
  async () => (await import('../account-detail/ProductDetailPage')).ProductDetailPage,
);
const InvestDetailPage = lazyPage(
  async () => (await import('../invest-detail/InvestDetailPage')).InvestDetailPage,
);

const close = () => useProductDataStore.getState().setL2Page(L2Page.NONE);

/** The layer over the home for an account or an investment class. It leads back also while their code is missing. */
export function DetailPageFrame() {
  const { t } = useTranslation();
  const isAccount = useProductDataStore((state) => state.l2Page === L2Page.DETAIL);
  const product = useProductDataStore((state) => state.selectProduct);
  const layer = useRef<HTMLElement>(null);
  const label = isAccount
    ? getProductGroupName(t, product.productCategory)
    : (product.displayAccountName ?? '');

  useCaughtBack(true, close);
  useReturnToRow(product);
  useHideShellBars();
  useEffect(() => layer.current?.focus({ preventScroll: true }), []);

  return (
    <section
      ref={layer}
      id={isAccount ? 'product-detail-page' : undefined}
      className={styles.page}
      aria-label={label}
      tabIndex={-1}
    >
      <PageWithTopBar
        mode="L2"
        topBarTheme="black"
        showBell={false}
        showChat={false}
        backLabel={label}
        ariaLabelForBack={t('pages.common.back')}
        onBack={close}
      >
        <RetryBoundary module={ModuleName.HOLDINGS}>
          {isAccount ? <ProductDetailPage /> : <InvestDetailPage />}
        </RetryBoundary>
      </PageWithTopBar>
    </section>
  );
}

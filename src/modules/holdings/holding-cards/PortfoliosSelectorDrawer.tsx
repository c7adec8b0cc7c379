/*
 * Puts the portfolio choice into a drawer of full height. Visibility is the parent's to keep: the
 * drawer's own closing and a choice in the list both call the same onClose, and the remaining
 * props pass through unchanged.
 */
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import { PortfoliosSelector, type PortfoliosSelectorProps } from './PortfoliosSelector';

interface PortfoliosSelectorDrawerProps extends PortfoliosSelectorProps {
  visible: boolean;
}

export function PortfoliosSelectorDrawer({ visible, ...choice }: PortfoliosSelectorDrawerProps) {
  const { t } = useTranslation();
  return (
    <Drawer
      show={visible}
      title={t('pages.product.portfolioSelectorDrawerTitle')}
      height="100%"
      appendToRoot
      prefixClassName={HOLDINGS_PREFIX_CLASS}
      onClose={choice.onClose}
      customContent={<PortfoliosSelector {...choice} />}
    />
  );
}

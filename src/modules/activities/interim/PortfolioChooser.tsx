/*
 * Offers the portfolios for a single choice, in a container that suits the device. It keeps no
 * state of its own: the caller says when it is open and which option is chosen, and hears of a
 * choice or a dismissal through the callbacks.
 */
import { useTranslation } from 'react-i18next';
import { Drawer } from '@/design-system/drawer/Drawer';
import { type FilterOption, FilterOptionList } from '@/modules/shared/filters/FilterOptionList';
import { SHARED_MODULE_SCOPE } from '@/modules/shared/frame/withPrefixProvider';
import { DesktopPopup } from '../common/DesktopPopup';
import { ACTIVITIES_PREFIX_CLASS } from '../prefixClass';
import styles from './PortfolioChooser.module.css';

interface PortfolioChooserProps {
  isOpen: boolean;
  isDesktop: boolean;
  options: readonly FilterOption[];
  /**
   * Undefined when the caller has no portfolio to choose from.
   */
  chosen: FilterOption | undefined;
  /**
   * Reports the choice and closes nothing. The caller has to set isOpen to false.
   */
  onChoose: (option: FilterOption) => void;
  onClose: () => void;
}

/** The portfolios, as the filters list them: in a popup on a desktop, else in a drawer. */
export function PortfolioChooser({
  isOpen,
  isDesktop,
  options,
  chosen,
  onChoose,
  onClose,
}: PortfolioChooserProps) {
  const { t } = useTranslation();
  const title = t('pages.landing.tab.filters.portfolio');
  // Both containers get the same list, and only the last class differs between them.
  const list = (
    <div className={`${SHARED_MODULE_SCOPE} ${isDesktop ? styles.inPopup : styles.inDrawer}`}>
      <FilterOptionList title={title} options={options} selectedValue={chosen} onSelect={onChoose} />
    </div>
  );

  if (isDesktop) {
    return (
      <DesktopPopup isOpen={isOpen} title={title} dialogAriaLabel="Portfolio dialog" onClose={onClose}>
        {list}
      </DesktopPopup>
    );
  }
  return (
    <Drawer
      appendToRoot
      autoHeight
      closeOnOverlayClick
      show={isOpen}
      title={title}
      prefixClassName={ACTIVITIES_PREFIX_CLASS}
      customContent={list}
      onClose={onClose}
    />
  );
}

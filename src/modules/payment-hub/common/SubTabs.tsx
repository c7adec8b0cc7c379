import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Tab } from '@/design-system/tabs/Tab';
import { usePaymentDataStore } from '../stores/usePaymentDataStore';
import commonTabStyles from './CommonTab.module.css';

const tabActiveColor = '#191919';

interface SubTabsProps {
  /** The key of the sub-tab that shows everything; it comes first. */
  allKey: string;
  keys: readonly string[];
  activeKey: string;
  /** A sub-tab's label is the text of this prefix and its key. */
  labelPrefix: string;
  /** Draws the list alone. */
  isBare?: boolean;
  onChoose: (key: string) => void;
  /** The list of the active sub-tab. */
  children: ReactNode;
}

/** The filters of a list. They show only while the tabs are lifted, so lowering those goes back to the whole list. */
export function SubTabs({ allKey, keys, activeKey, labelPrefix, isBare, onChoose, children }: SubTabsProps) {
  const { t } = useTranslation();
  const isFullScreen = usePaymentDataStore((state) => state.isFullScreen);

  const chooseAll = useEffectEvent(() => onChoose(allKey));
  const isFilterHidden = !isFullScreen && activeKey !== allKey;
  useLayoutEffect(() => {
    if (isFilterHidden) chooseAll();
  }, [isFilterHidden]);

  if (isBare) return children;

  // The active one stays when an answer no longer lists it: its rows would have no panel.
  const tabItems = [...new Set([allKey, ...keys, activeKey])].map((key) => ({
    key,
    label: t(labelPrefix + key, { defaultValue: key }),
    children,
  }));
  return (
    <div className={`${commonTabStyles.tabContainer} ${commonTabStyles.tabContainerWithSubTabs}`}>
      <Tab
        withUnderline
        aria-label={t('pages.common.filters')}
        hideTabHeader={!isFullScreen}
        tabItems={tabItems}
        activeKey={activeKey}
        activeTextColor={tabActiveColor}
        activeUnderlineColor={tabActiveColor}
        onChange={({ key }) => onChoose(key)}
      />
    </div>
  );
}

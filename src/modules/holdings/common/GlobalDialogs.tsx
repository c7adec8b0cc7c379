/*
 * Two dialogs that any screen can open through the product data store, without drawing one itself.
 * Each reads its own entry there and hands it to `DataDialog`, which is open as long as that entry
 * has a key. Closing writes an empty object back, and this alone shuts the dialog.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Dialog } from '@/design-system/dialog/Dialog';
import { readText } from '@/design-system/text/readText';
import { InfoColored } from '@/icons/InfoColored';
import { PopupGoodbye } from '@/icons/PopupGoodbye';
import { type DialogData, useProductDataStore } from '../model/useProductDataStore';
import { HOLDINGS_PREFIX_CLASS } from '../prefixClass';
import styles from './GlobalDialogs.module.css';

/** Shows what any screen of the module puts into `dialogData`. */
export function HoldingsGlobalDialog() {
  const { t } = useTranslation();
  const dialogData = useProductDataStore((state) => state.dialogData);
  const setDialogData = useProductDataStore((state) => state.setDialogData);
  return (
    <DataDialog
      data={dialogData}
      defaultIcon={<PopupGoodbye />}
      closeLabel={t('pages.common.ok')}
      onClose={() => setDialogData({})}
    />
  );
}

/** Shows what any screen of the module puts into `tooltipData`. */
export function GlobalTooltip() {
  const tooltipData = useProductDataStore((state) => state.tooltipData);
  const setTooltipData = useProductDataStore((state) => state.setTooltipData);
  return (
    <DataDialog
      data={tooltipData}
      defaultIcon={<InfoColored />}
      isSmallIcon
      dialogClassName={styles.tooltipWrapper}
      closeLabel="OK"
      onClose={() => setTooltipData({})}
    />
  );
}

/**
 * `isSmallIcon` and `dialogClassName` aren't read by `DataDialog`; they travel on to `Dialog` in
 * the rest props.
 */
interface DataDialogProps {
  data: DialogData;
  defaultIcon: ReactNode;
  isSmallIcon?: boolean;
  dialogClassName?: string | undefined;
  closeLabel: string;
  /**
   * Must empty the store's entry, since `isOpen` follows from `data` and nothing else closes the
   * dialog.
   */
  onClose: () => void;
}

/** Open while there is something to tell. */
function DataDialog({ data, defaultIcon, closeLabel, onClose, ...dialog }: DataDialogProps) {
  // Counts keys, not values: `{}` means closed, while an object with a single key opens the dialog
  // even if its value is undefined.
  const isOpen = Object.keys(data).length > 0;
  // Its texts stay while it fades.
  const [shown, setShown] = useState(data);
  // Set during the render, so React draws again at once with the new texts. The comparison ends
  // this after one round, and on closing the empty `data` is not taken over.
  if (isOpen && shown !== data) setShown(data);
  return (
    <Dialog
      {...dialog}
      appendToRoot
      enableKeyboardNavigation
      onClose={onClose}
      prefixClassName={HOLDINGS_PREFIX_CLASS}
      isOpen={isOpen}
      icon={shown.icon ?? defaultIcon}
      title={shown.title}
      content={shown.content}
      dialogAriaLabel={readText(shown.title)}
      actions={[{ label: closeLabel, type: 'overlayPrimary', onClick: onClose }]}
    />
  );
}

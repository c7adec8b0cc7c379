/*
 * Draws a titled card of round buttons and handles their clicks. The caller has already worded the
 * items and decided which are disabled; here a click on a disabled one raises the refusal dialog
 * and the others navigate.
 */
import { type ReactNode, useState } from 'react';
import { useNavigate } from 'react-router';
import { ActionButton } from '@/design-system/button/ActionButton';
import { TransitionDirection } from '@/services/navigation/TransitionDirection';
import { useRouterDirection } from '@/services/navigation/useRouterDirection';
import { RmErrorDialog } from '../common/RmErrorDialog';
import { LANDING_DIALOGS } from '../paths';
import styles from './ServiceContainer.module.css';
import group from './ServiceGroup.module.css';

/**
 * An empty url is allowed: the button is drawn, its label serves as the key of the list, and a
 * click does nothing.
 */
interface ServiceAction {
  icon: ReactNode;
  label: string;
  url: string;
  /** It stays in view, and tells why it can't be used. */
  disabled: boolean;
}

/**
 * An empty innerTitle leaves out the inner heading together with its icon.
 */
interface ServiceContainerProps {
  serviceItems: readonly ServiceAction[];
  title: string;
  innerTitle: string;
  innerTitleIcon: ReactNode;
}

export function ServiceContainer({ serviceItems, title, innerTitle, innerTitleIcon }: ServiceContainerProps) {
  const { goto } = useRouterDirection(useNavigate());
  const [isRefused, setRefused] = useState(false);

  // The refusal is tested first, so a disabled item never navigates. Addresses of landing dialogs
  // go without a transition, because the landing stays in place beneath them and sliding to a new
  // page would look wrong.
  const open = ({ url, disabled }: ServiceAction) => {
    if (disabled) setRefused(true);
    else if (LANDING_DIALOGS.includes(url))
      goto(url, { state: { transitionDirection: TransitionDirection.None } });
    else if (url) goto(url);
  };

  // Disabled buttons carry aria-disabled and a grey background but stay clickable, as the click
  // has to reach the refusal above.
  return (
    <section className={styles.serviceContainer}>
      <h2 className={styles.title}>{title}</h2>
      <div className={group.card}>
        {innerTitle && (
          <h3 className={group.serviceGroupHeader}>
            {innerTitleIcon}
            {innerTitle}
          </h3>
        )}
        <ul className={styles.serviceItemList}>
          {serviceItems.map((item) => (
            <li key={item.url || item.label} className={item.disabled ? styles.disabled : undefined}>
              <ActionButton
                type="button"
                variant="roundedAction"
                className={styles.serviceItem}
                icon={item.icon}
                actionLabel={item.label}
                actionBgColor={item.disabled ? '#EEEEEE' : '#FFF8E7'}
                shadowMode={false}
                aria-disabled={item.disabled}
                onClick={() => open(item)}
              />
            </li>
          ))}
        </ul>
      </div>
      <RmErrorDialog showDialogError={isRefused} onClose={() => setRefused(false)} />
    </section>
  );
}

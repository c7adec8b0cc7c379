import { useState } from 'react';
import { Switch } from '@/design-system/choice/Switch';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { CaretDown } from '@/icons/CaretDown';
import { CaretUp } from '@/icons/CaretUp';
import { ListStyleType, NoteCard } from '@/modules/shared/help/NoteCard';
import { LoadingOverlay } from '../../common/LoadingOverlay';
import { ServicingLayout } from '../../common/ServicingLayout';
import { findServiceIcon } from '../../common/serviceIconMap';
import styles from './CommonManageNotificationView.module.css';
import type { SettingPage, SwitchChange, SwitchRecord } from './settingServices';

interface CommonManageNotificationViewProps {
  isLoading: boolean;
  data: SettingPage;
  onSwitchChange: (change: SwitchChange) => void;
}

export function CommonManageNotificationView({
  isLoading,
  data,
  onSwitchChange,
}: CommonManageNotificationViewProps) {
  const { pageTitle, pageDescription, configList = [], noteList = [] } = data;
  return (
    <ServicingLayout backGroundEnabled>
      {pageTitle && <h1 className={styles.pageTitle}>{pageTitle}</h1>}
      {pageDescription && <p className={styles.pageDescription}>{pageDescription}</p>}
      <div>
        {configList.map((item) => (
          <ManageSwitchItem
            key={item.id}
            configItem={item}
            hasDivider={configList.length > 1}
            onSwitchChange={onSwitchChange}
          />
        ))}
      </div>
      {noteList.length > 0 && (
        <NoteCard noteList={noteList.map((text) => ({ text }))} listStyleType={ListStyleType.NONE} />
      )}
      {isLoading && <LoadingOverlay />}
    </ServicingLayout>
  );
}

interface ManageSwitchItemProps extends Pick<CommonManageNotificationViewProps, 'onSwitchChange'> {
  configItem: SwitchRecord;
  hasDivider?: boolean;
}

function ManageSwitchItem({ configItem, hasDivider = false, onSwitchChange }: ManageSwitchItemProps) {
  const { id, icon, label, description, status, childrenTitle, childrenList = [] } = configItem;
  const [isOpen, setOpen] = useState(configItem.isExpandedByDefault ?? false);
  const Caret = isOpen ? CaretUp : CaretDown;
  return (
    <div className={joinClasses(isOpen && hasDivider && styles.divider)}>
      <div className={styles.switchItemContainer}>
        <div className={styles.leftContainer}>
          <p className={styles.switchItemLabel}>
            {findServiceIcon(icon)}
            {label}
          </p>
          {description && <p className={styles.description}>{description}</p>}
        </div>
        <Switch
          aria-label={label}
          isChecked={status}
          onClick={() => onSwitchChange({ id, status: !status })}
        />
        {childrenList.length > 0 && (
          <button
            type="button"
            className={styles.caret}
            aria-label={childrenTitle || label}
            aria-expanded={isOpen}
            onClick={() => setOpen(!isOpen)}
          >
            <Caret width={24} height={24} aria-hidden />
          </button>
        )}
      </div>
      {isOpen && childrenList.length > 0 && (
        <div className={styles.childrenContainer}>
          {childrenTitle && <p className={styles.childrenTitle}>{childrenTitle}</p>}
          {childrenList.map((child) => (
            <ManageSwitchItem key={child.id} configItem={child} onSwitchChange={onSwitchChange} />
          ))}
        </div>
      )}
    </div>
  );
}

import type { TFunction } from 'i18next';
import type { ReactNode } from 'react';
import styles from './createErrorMessage.module.css';
import { GENERAL_EXCEPTION, NO_MANAGER_ACCESS } from './loginErrorTexts';

export interface ErrorMessage {
  title: string;
  content: ReactNode;
}

/** Title and text of an error dialog. The text is final: the dialog is drawn among the texts of the shell. */
export function createErrorMessage(t: TFunction, stem = GENERAL_EXCEPTION): ErrorMessage {
  const key = `error.common.${stem}`;
  return {
    title: t(`${key}_TITLE`),
    content:
      stem === NO_MANAGER_ACCESS ? (
        <div className={`nalvo-ui__Dialog-module__dialogContent ${styles.rmNoAccessMessage}`}>
          <span>{t(`${key}_PART_1`)}</span>
          <strong className={styles.rmNoAccessNeedHelp}>{t(`${key}_NEED_HELP`)}</strong>
          <span>{t(`${key}_PART_3`)}</span>
        </div>
      ) : (
        t(key)
      ),
  };
}

import { useTranslation } from 'react-i18next';
import { CheckCircle } from '@/icons/CheckCircle';
import { WarningCircle } from '@/icons/WarningCircle';
import {
  getPasswordRuleResults,
  type PasswordRuleResult,
} from '@/modules/shared/change-credential/passwordRules';
import styles from './PasswordRuleList.module.css';

const RULE_TEXTS: Record<PasswordRuleResult['rule'], string> = {
  lowercaseRule: 'oneLower',
  uppercaseRule: 'oneUpper',
  numericRule: 'oneNumeric',
  specialCharRule: 'specialChar',
  lengthRule: 'length',
  noWhitespaceRule: 'noWhiteSpace',
  noConsecutiveRule: 'noConsecutive',
};

/** How a rule stands, without a word: screen readers name the signs in the client's language. */
const LOOKS = {
  default: { className: styles.ruleNeutral, Icon: CheckCircle, sign: undefined },
  valid: { className: styles.rulePassed, Icon: CheckCircle, sign: '✓' },
  invalid: { className: styles.ruleFailed, Icon: WarningCircle, sign: '✗' },
};

interface PasswordRuleListProps {
  id: string;
  password: string;
  /** What is missing turns red only when the client has left the field. */
  isTyping: boolean;
}

export function PasswordRuleList({ id, password, isTyping }: PasswordRuleListProps) {
  const { t } = useTranslation(undefined, { keyPrefix: 'pages.changePassword.rules' });
  const getState = (isSatisfied: boolean) => {
    if (password && isSatisfied) return 'valid';
    return password && !isTyping ? 'invalid' : 'default';
  };
  return (
    <ul id={id} className={styles.rulesList}>
      {getPasswordRuleResults(password).map(({ rule, isSatisfied }) => {
        const state = getState(isSatisfied);
        const { className, Icon, sign } = LOOKS[state];
        return (
          <li key={rule} className={className} data-state={state}>
            <Icon className={styles.ruleIcon} role={sign && 'img'} aria-label={sign} aria-hidden={!sign} />
            {t(RULE_TEXTS[rule])}
          </li>
        );
      })}
    </ul>
  );
}

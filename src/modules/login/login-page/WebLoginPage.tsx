import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useIsRmWebUser } from '../platform/useIsRmWebUser';
import { PreLoginFrame } from '../pre-login/PreLoginFrame';
import styles from './DxaLogin.module.css';
import { LoginActions } from './LoginActions';
import type { LoginPageProps } from './LoginPageProps';

/** The log-in card inside the page that browsers see. */
export function WebLoginPage({ header, fields, actions, attempt }: LoginPageProps) {
  const isSpacious = useIsRmWebUser();
  return (
    <div className="login-page" inert={attempt.isLoading}>
      <PreLoginFrame isSpacious={isSpacious}>
        <BubbleCornerCard
          variant="dark"
          hideCornerBubble
          className={joinClasses(styles.webBubbleCard, isSpacious && styles.bubbleCardSpacious)}
        >
          {header}
          {fields}
          <LoginActions {...actions} />
        </BubbleCornerCard>
      </PreLoginFrame>
    </div>
  );
}

import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { joinClasses } from '@/design-system/styles/joinClasses';
import { useIsRmWebUser } from '../platform/useIsRmWebUser';
import { PreLoginFrame } from '../pre-login/PreLoginFrame';
import styles from './DxaLogin.module.css';
import type { LoginPageProps } from './LoginPageProps';

/** The log-in card inside the page that browsers see. */
export function WebLoginPage({ header, form, footer, isLoading }: LoginPageProps) {
  const isSpacious = useIsRmWebUser();
  return (
    <div className="login-page" inert={isLoading}>
      <PreLoginFrame isSpacious={isSpacious}>
        <BubbleCornerCard
          variant="dark"
          hideCornerBubble
          className={joinClasses(styles.webBubbleCard, isSpacious && styles.bubbleCardSpacious)}
        >
          {header}
          {form}
          {footer}
        </BubbleCornerCard>
      </PreLoginFrame>
    </div>
  );
}

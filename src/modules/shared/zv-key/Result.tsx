import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { Label } from '@/design-system/label/Label';
import { CommonError } from '@/icons/CommonError';
import { TickMark } from '@/icons/TickMark';
import styles from './Result.module.css';
import type { ZvKeyResult } from './records';

export function Result({ resultInfo }: { resultInfo: ZvKeyResult }) {
  const { isSuccess, title, content, ctas } = resultInfo;
  const Icon = isSuccess ? TickMark : CommonError;
  return (
    <FormLayout
      footerDesignStyle="curved"
      header={{
        enableLeadingButton: false,
        customContent: (
          <div className={styles.header} role="status">
            <Icon width={160} height={160} aria-hidden />
            <h1 className={styles.title}>{title}</h1>
          </div>
        ),
      }}
      footer={{ ctas: ctas.map((cta) => ({ ...cta, className: styles.cta ?? '' })) }}
    >
      <Label variant="headTitle">{content}</Label>
    </FormLayout>
  );
}

import type { CSSProperties, ReactNode } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { DotLoading } from '@/design-system/animation/DotLoading';
import { FormLayout } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { Form } from '@/design-system/schema-form/Form';
import type { FormInstance } from '@/design-system/schema-form/useForm';
import { X } from '@/icons/X';
import styles from './DXAFormLayout.module.css';

export interface DXAFormLayoutProps<Values extends FieldValues, Valid> {
  form: FormInstance<Values, Valid>;
  /** How far the client is in his journey, 0 to 100. */
  progressPercent?: number;
  formTitle?: ReactNode;
  formSubtitle?: ReactNode;
  /** The fields. */
  customFormItems?: ReactNode;
  /** Receives valid values only. */
  onSubmit?: (values: Valid) => unknown;
  onCloseIconClick?: () => void;
  /** Without it there is no submit button. */
  showFooter?: boolean;
  submitButtonLabel?: string;
  disableSubmitButton?: boolean;
  /** Covers the page; what was entered stays. */
  isLoading?: boolean;
  className?: string;
}

/** The frame of every screen on which a client proves who he is or chooses credentials. */
export function DXAFormLayout<Values extends FieldValues, Valid = Values>({
  form,
  progressPercent,
  formTitle,
  formSubtitle,
  customFormItems,
  onSubmit,
  onCloseIconClick,
  showFooter = true,
  submitButtonLabel,
  disableSubmitButton = false,
  isLoading = false,
  className,
}: DXAFormLayoutProps<Values, Valid>) {
  const { t } = useTranslation(undefined, { keyPrefix: 'components.dxa-form-layout' });

  const closeButton = (
    <button type="button" className={styles.closeButton} aria-label={t('close')} onClick={onCloseIconClick}>
      <X width={20} height={20} color="#fff" aria-hidden />
    </button>
  );
  const submitButton = showFooter && {
    label: submitButtonLabel ?? t('continue'),
    className: styles.submitButton,
    isDisabled: disableSubmitButton,
  };

  return (
    <>
      <PageLayout variant="gradient" className={className} safeAreaBottomClassName={styles.safeAreaBottom}>
        <Form
          form={form}
          className={styles.form}
          style={{ '--journey-progress': progressPercent } as CSSProperties}
          // The overlay stops only the mouse.
          onSubmit={(values) => (isLoading ? undefined : onSubmit?.(values))}
          onError={(errors) => console.error('Form submission error:', Object.keys(errors).join(', '))}
        >
          <FormLayout
            content={{ hideCornerBubble: true, progressPercent, contentGap: 34 }}
            header={{ enableLeadingButton: false, showLogo: false, customContent: closeButton }}
            footer={submitButton ? { ctas: [submitButton] } : undefined}
          >
            <div>
              <h1 className={styles.title}>{formTitle}</h1>
              {formSubtitle && <div className={styles.subtitle}>{formSubtitle}</div>}
            </div>
            <div className={styles.items}>{customFormItems}</div>
          </FormLayout>
        </Form>
      </PageLayout>
      {isLoading && <DotLoading />}
    </>
  );
}

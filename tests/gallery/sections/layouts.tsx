/*
 * Renders complete form pages one below the other, each in a box as high as the window, followed
 * by a single dark card. The header, content and footer settings come from a list of props, and
 * Section fills each form with placeholder fields.
 */
import type { ReactNode } from 'react';
import { BubbleCornerCard } from '@/design-system/form-layout/BubbleCornerCard';
import { FormLayout, type FormLayoutProps } from '@/design-system/form-layout/FormLayout';
import { PageLayout } from '@/design-system/page-layout/PageLayout';
import { BasicInput } from '@/design-system/text-input/BasicInput';

export const title = 'Form layouts';

/** A screen of its own: fixed parts are fixed to it, since it is transformed. */
function Screen({ children }: { children: ReactNode }) {
  // scale(1) changes no size, but it makes the box the containing block of its fixed descendants.
  // Without it the fixed parts of all the forms would pile up on the window itself.
  return (
    <div style={{ height: '100vh', margin: '0 -16px 24px', overflow: 'hidden', transform: 'scale(1)' }}>
      <PageLayout variant="gradient">{children}</PageLayout>
    </div>
  );
}

/**
 * The position in this list matters: Section gives the entry at index 3, the result page, a single
 * field. Putting a form before it would move that exception to another form.
 */
const FORMS: FormLayoutProps[] = [
  {
    header: { title: 'Your contact details', label: 'Contact details', enableTrailingButton: true },
    content: { progressPercent: 30 },
    footer: { ctas: [{ label: 'Continue' }] },
  },
  {
    header: {
      customContent: 'Check what you entered',
      enableLeadingButton: false,
      enableTrailingButton: true,
    },
    content: { progressPercent: 100, hideCornerBubble: false },
    footer: { ctas: [{ label: 'Change' }, { label: 'Confirm' }], enableBottomSafeArea: true },
  },
  {
    header: { title: 'A transfer between your own accounts in two currencies', sideBarTitle: 'Transfer' },
    footer: { ctas: [{ label: 'Not now' }, { label: 'Transfer' }] },
    footerDesignStyle: 'curved',
  },
  {
    header: { title: 'Done', enableLeadingButton: false, customSidebarContent: 'Reference 4711' },
    footer: { ctas: [{ label: 'Back to accounts', isDisabled: true }] },
    footerDesignStyle: 'curved',
    isResultPage: true,
  },
];

export function Section() {
  // Index 3 gets one field and the others nine, labelled "Field 1" to "Field 9".
  return (
    <>
      {FORMS.map((form, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <Screen key={index}>
          <FormLayout {...form}>
            {Array.from({ length: index === 3 ? 1 : 9 }, (_, field) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
              <BasicInput key={field} aria-label={`Field ${field + 1}`} placeholder={`Field ${field + 1}`} />
            ))}
          </FormLayout>
        </Screen>
      ))}
      <div style={{ padding: '130px 0 24px' }}>
        <BubbleCornerCard variant="dark">
          <p style={{ padding: 40 }}>A dark card on its own</p>
        </BubbleCornerCard>
      </div>
    </>
  );
}

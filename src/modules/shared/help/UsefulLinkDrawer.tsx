import { useState } from 'react';
import { Drawer } from '@/design-system/drawer/Drawer';
import { withPrefixProvider } from '../frame/withPrefixProvider';
import { FaqContent } from './FaqContent';
import { HelpAndAboutContent } from './HelpAndAboutContent';
import { useDrawerTexts } from './useDrawerTexts';

/** The drawer's views; each value also ends the key of its title. */
export const DrawerType = { NONE: 'none', FAQ: 'faq', ABOUT: 'about' } as const;
export type DrawerType = (typeof DrawerType)[keyof typeof DrawerType];

export interface UsefulLinkDrawerProps {
  visible: boolean;
  /** Whether to draw at the page's root instead of in place. */
  appendToRoot?: boolean;
  prefixClassName?: string;
  /** The view that it opens with, and whose closing closes the drawer. */
  defaultDrawerType?: DrawerType;
  onClose?: () => void;
}

function HelpDrawer({
  visible,
  appendToRoot = false,
  prefixClassName = '',
  defaultDrawerType = DrawerType.ABOUT,
  onClose,
}: UsefulLinkDrawerProps) {
  const { t } = useDrawerTexts();
  const [drawerType, setDrawerType] = useState<DrawerType>(defaultDrawerType);

  const goBack = () => {
    if (drawerType === defaultDrawerType) onClose?.();
    else setDrawerType(defaultDrawerType);
  };

  return (
    <Drawer
      show={visible}
      appendToRoot={appendToRoot}
      prefixClassName={prefixClassName}
      title={t(`title.${drawerType}`)}
      onClose={goBack}
      customContent={<DrawerContent type={drawerType} onTypeChange={setDrawerType} />}
    />
  );
}

interface DrawerContentProps {
  type: DrawerType;
  onTypeChange: (type: DrawerType) => void;
}

function DrawerContent({ type, onTypeChange }: DrawerContentProps) {
  switch (type) {
    case DrawerType.ABOUT:
      return <HelpAndAboutContent onFaqClick={() => onTypeChange(DrawerType.FAQ)} />;
    case DrawerType.FAQ:
      return <FaqContent />;
    default:
      return null;
  }
}

/** The sheet with everything a client may want to know: branches, terms, contacts, questions, versions. */
export const UsefulLinkDrawer = withPrefixProvider(HelpDrawer);

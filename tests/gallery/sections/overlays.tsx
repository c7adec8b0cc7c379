/*
 * Puts a row of buttons on the page, each of which opens one dialog or drawer. Opener holds the
 * open state and hands it, with a function that resets it, to a child function that builds the
 * overlay. The overlays report back through their callbacks, which all lead to that one function.
 */
import { type ReactNode, useState } from 'react';
import { Button } from '@/design-system/button/Button';
import { Dialog } from '@/design-system/dialog/Dialog';
import { Drawer } from '@/design-system/drawer/Drawer';
import { CoinBell } from '@/icons/CoinBell';
import { WarningCircle } from '@/icons/WarningCircle';

export const title = 'Dialogs and drawers';

/**
 * Each instance has its own state, so opening one overlay leaves the others closed.
 */
function Opener({
  name,
  children,
}: {
  name: string;
  /**
   * Called on each render, also while closed. The overlay therefore stays in the tree and receives
   * false, rather than being removed at once, and can handle its own closing.
   */
  children: (isOpen: boolean, close: () => void) => ReactNode;
}) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button variant="lightSecondary" onClick={() => setIsOpen(true)}>
        {name}
      </Button>
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
}

/**
 * Thirty lines, each ending in a line break, to give the dialog more text than a usual window can
 * hold.
 */
const LONG_TEXT = 'Markets move, and so may the value of what you hold.\n'.repeat(30);

/**
 * The actions all just close, "Leave" as much as "Stay here", since nothing stands behind the
 * samples. The same goes for the country drawer: close takes no arguments, so whatever onConfirm
 * passes along is dropped. The Chinese sample repeats its sentence four times, to show how
 * wrapping works without spaces between words.
 */
export function Section() {
  return (
    <>
      <Opener name="Message">
        {(isOpen, close) => (
          <Dialog
            isOpen={isOpen}
            appendToRoot
            closeOnClickOverlay
            showBack
            icon={<WarningCircle width={50} height={50} color="#0474ec" />}
            isSmallIcon
            title="Leave without saving?"
            content={'Your changes have not been sent.\nYou can come back to them today.'}
            messageCodeText="W-1042"
            actions={[
              { label: 'Stay here', type: 'overlayPrimary', onClick: close },
              { label: 'Leave', type: 'overlaySecondary', onClick: close },
            ]}
            onClose={close}
            onBack={close}
          />
        )}
      </Opener>
      <Opener name="Long message">
        {(isOpen, close) => (
          <Dialog
            isOpen={isOpen}
            appendToRoot
            closeOnClickOverlay
            title="Terms of use"
            content={LONG_TEXT}
            actions={[
              { label: 'Agree, and tell me when these terms change', type: 'overlayPrimary', onClick: close },
            ]}
            onClose={close}
          />
        )}
      </Opener>
      <Opener name="有图消息">
        {(isOpen, close) => (
          <Dialog
            isOpen={isOpen}
            appendToRoot
            closeOnClickOverlay
            icon={<CoinBell />}
            title="系统正在维护，部分服务暂时无法使用"
            content={'我们正在升级系统，以便为您提供更快、更安全的服务。\n'.repeat(4)}
            actions={[
              { label: '我知道了', type: 'overlayPrimary', onClick: close },
              { label: '联系客户经理', type: 'overlaySecondary', onClick: close },
            ]}
            onClose={close}
          />
        )}
      </Opener>
      <Opener name="Choose a country">
        {(isOpen, close) => (
          <Drawer
            show={isOpen}
            appendToRoot
            closeOnOverlayClick
            title="Country"
            items={['Hong Kong', 'Singapore', 'Switzerland', 'United Arab Emirates']}
            initialSelectedIndex={1}
            showSelectedEffect
            confirmBtnLabel="Confirm"
            onConfirm={close}
            onClose={close}
          />
        )}
      </Opener>
      <Opener name="Short sheet">
        {(isOpen, close) => (
          <Drawer
            show={isOpen}
            appendToRoot
            autoHeight
            title="About this figure"
            customContent={
              <p style={{ padding: '8px 30px 40px' }}>It includes accrued interest up to yesterday.</p>
            }
            onClose={close}
          />
        )}
      </Opener>
    </>
  );
}

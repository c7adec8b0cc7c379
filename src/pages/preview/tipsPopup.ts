import { findElement } from './findElement';

/** By the id of the tip's box. */
const tipsData: Readonly<Record<string, { icon: string; title: string; content: string } | undefined>> = {
  'device-description': {
    icon: '💡',
    title: 'Auto-Scaling',
    content: 'Device containers are scaled to fit current screen while maintaining the actual aspect ratios.',
  },
  'desktop-design': {
    icon: '⚠️',
    title: 'Not Fully Optimized for Tablet and Desktop',
    content:
      'PreLogin, Login, and Landing pages just auto-responsives based on mobile designs. No dedicated Tablet and Desktop Figma Design exist yet.',
  },
  'mobile-limitation': {
    icon: '⚠️',
    title: 'Mobile Native Features and SSO Journeys are NOT Supported',
    content: 'Mobile Native Features and SSO Journeys are NOT Supported in Current Preview.',
  },
};

const popup = findElement('#tips-popup');
const closeButton = findElement('#popup-close');
let opener: HTMLElement | null = null;

function setShown(isShown: boolean): void {
  popup.classList.toggle('show', isShown);
  document.body.style.overflow = isShown ? 'hidden' : '';
  findElement('main').inert = isShown;
}

function showTipsPopup(tipsId: string): void {
  const tip = tipsData[tipsId];
  if (!tip) return;
  for (const [part, text] of Object.entries(tip)) findElement(`#popup-${part}`).textContent = text;
  opener = document.getElementById(tipsId);
  setShown(true);
  closeButton.focus();
}

/** Of clicks, only one on the dimmed area closes it. */
function hideTipsPopup(event?: Event): void {
  if (event && event.target !== popup) return;
  setShown(false);
  opener?.focus();
  opener = null;
}

export function startTips(): void {
  for (const box of document.querySelectorAll('.tip'))
    box.addEventListener('click', () => showTipsPopup(box.id));
  popup.addEventListener('click', hideTipsPopup);
  closeButton.addEventListener('click', () => hideTipsPopup());
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') hideTipsPopup();
  });
}

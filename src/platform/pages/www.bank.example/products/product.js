// Stands for the page of any product: the last word of the address names it.

const send = (type, data) => window.parent.postMessage({ type, data }, window.location.origin);

const product = window.location.pathname.split('/').filter(Boolean).at(-1);
const title = product.replaceAll('-', ' ').replace(/\b\w/g, (letter) => letter.toUpperCase());
document.querySelector('h1').textContent = title;

// In the phone app's modal the page is a document of its own, and nobody hears it.
const related = document.getElementById('related');
related.hidden = window.frameElement?.title !== 'Discover L3';
related.addEventListener('click', () => {
  send('qjdAnalyticsEvent', { page: product, ctaName: 'Premier Savings', ctaType: 'link' });
  send('showPDPPage', {
    show: true,
    pdpUrl: 'https://www.bank.example/products/ae/premier-savings',
    ssoUrl: 'https://www.bank.example/apply/ae/premier-savings',
    ctaLabel: 'Open an account',
    pdpTitle: 'Premier Savings',
  });
});

// Stands for a market's page of products, which speaks to the application around its frame by messages.

const send = (type, data) => window.parent.postMessage({ type, data }, window.location.origin);

for (const card of document.querySelectorAll('[data-product]')) {
  card.addEventListener('click', () => {
    const { product } = card.dataset;
    const title = card.querySelector('strong').textContent;
    send('qjdAnalyticsEvent', {
      page: 'discover-landing-screen',
      ctaName: title,
      ctaType: 'link',
      product: { product, title, cta: { title: 'Apply Now' }, 'product-category': 'PRIVATE' },
    });
    // Both addresses end in the card's `data-product`: "gold-card" gives "/products/ae/gold-card"
    // and "/apply/ae/gold-card".
    send('showPDPPage', {
      show: true,
      pdpUrl: `https://www.bank.example/products/ae/${product}`,
      ssoUrl: `https://www.bank.example/apply/ae/${product}`,
      pdpTitle: title,
    });
  });
}

for (const link of document.querySelectorAll('[data-module]')) {
  // The spread makes a plain object of the dataset, which `postMessage` could not clone as it is.
  link.addEventListener('click', () => send('routerGoTo', { ...link.dataset }));
}

const fullView = document.getElementById('full-view');
fullView.addEventListener('click', () => {
  // `ariaPressed` holds text, or null without the attribute. Anything but "true" counts as not
  // pressed, so a first click then sends "hiddenNavBar" and the next "showNavBar".
  const isFull = fullView.ariaPressed !== 'true';
  fullView.ariaPressed = String(isFull);
  send(isFull ? 'hiddenNavBar' : 'showNavBar');
});

import { ast, defineRule, registerDiagnostic } from '@biomejs/runtime/plugin';

/** From the ground up: a room imports only from itself and from rooms before it. */
const ROOMS = [
  'icons',
  'assets',
  'analytics',
  'services',
  'design-system',
  'modules/shared',
  'modules/<feature>',
  'shell',
  'pages',
  'platform',
];

/** A feature takes offered files only from one before it; those not named here come last, side by side. */
const FEATURES = ['login', 'offers', 'holdings', 'activities'];

/**
 * What a feature module offers to later ones: files under src/, without their ending. What three modules want, or two
 * want of each other, moves down instead, unless it is made of its module's own texts and calls, as the code page is.
 */
const OFFERED = [
  'modules/activities/common/ErrorInfo',
  'modules/activities/config',
  'modules/holdings/locales/languageNames',
  'modules/holdings/mocks',
  'modules/holdings/model/useProductDataStore',
  'modules/holdings/portfolio/cifEntries',
  'modules/holdings/product-data/useProductData',
  'modules/holdings/quick-actions/LanguageDialog',
  'modules/login/biometrics/useDxaBiometricDisable',
  'modules/login/log-in/useDxaUnreadNotificationCount',
  'modules/login/one-time-password/OtpPageFrame',
  'modules/login/one-time-password/PostOtpEntry',
  'modules/login/one-time-password/useCifPortfolioAccountMap',
  'modules/login/one-time-password/useOtpPage',
  'modules/offers/core/OfferFeedbackSubscriber',
  'modules/offers/locales/offersLocales',
  'modules/offers/placements/SmartSuggestList',
  'modules/offers/placements/useGetHoldingOffersData',
];

function roomOf(path) {
  const [first, second] = path.split('/');
  if (first !== 'modules') return first;
  return second === 'shared' ? 'modules/shared' : 'modules/<feature>';
}

function rankOf(feature) {
  return FEATURES.includes(feature) ? FEATURES.indexOf(feature) : FEATURES.length;
}

function resolveImport(importer, source) {
  if (source.startsWith('@/')) return source.slice(2);
  if (!source.startsWith('.')) return undefined;
  const path = importer.split('/').slice(0, -1);
  for (const step of source.split('/')) {
    if (step === '..') path.pop();
    else if (step !== '.') path.push(step);
  }
  return path.join('/');
}

function findFault(importer, imported) {
  const from = ROOMS.indexOf(roomOf(importer));
  const to = ROOMS.indexOf(roomOf(imported));
  if (from < 0 || to < 0) return undefined;
  const isStandInForTest = ROOMS[to] === 'platform' && /\.test\.tsx?$/.test(importer);
  if (to > from && !isStandInForTest) {
    return (
      `${ROOMS[from]} stands below ${ROOMS[to]} and must work without it. ` +
      'Let the caller hand over what is needed (a property, a registered handler, an event), or move the shared part down.'
    );
  }
  const [taker, giver] = [importer, imported].map((path) => path.split('/')[1]);
  if (from !== to || ROOMS[from] !== 'modules/<feature>' || taker === giver) return undefined;
  if (rankOf(giver) >= rankOf(taker)) {
    return (
      `${taker} does not stand on ${giver} and must work without it. ` +
      'Move the shared part down to services/ or modules/shared/, or let the shell hand it over.'
    );
  }
  if (!OFFERED.includes(imported)) {
    return (
      'Feature modules must load and change without one another. ' +
      'Meet through services/ or modules/shared/, or offer this store or hook in build/lint/rooms.js.'
    );
  }
  return undefined;
}

export const rooms = defineRule({
  query: ast('JS_MODULE_SOURCE', 'JS_IMPORT_CALL_EXPRESSION'),
  run(node, { filePath }) {
    const importer = filePath.replaceAll('\\', '/').split('/src/').pop();
    const source = /['"`]([^'"`]+)['"`]/.exec(node.text)?.[1];
    const imported = source && resolveImport(importer, source);
    const fault = imported && findFault(importer, imported);
    if (fault) registerDiagnostic(node, 'error', fault);
  },
});

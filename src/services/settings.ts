/**
 * Everything that differs from one deployment to the next. The values here are neutral examples: a deployment
 * replaces them, and nothing else, to point the application at its own hosts.
 */
export const deploymentSettings = {
  /** The bank's back ends and public web site, without a closing slash. */
  origins: {
    production: 'https://api.bank.example',
    dev: 'https://dev.bank.example',
    sit: 'https://sit.bank.example',
    uat: 'https://uat.bank.example',
    pt: 'https://pt.bank.example',
    oat: 'https://oat.bank.example',
    publicWeb: 'https://www.bank.example',
    /** Files that the application reads while it runs, such as notices of maintenance. */
    staticFiles: 'https://static.bank.example',
    chinaProduction: 'https://api-cn.bank.example',
    taiwanProduction: 'https://api-tw.bank.example',
    taiwanTest: 'https://test-tw.bank.example',
    smallBusinessProduction: 'https://api-business.bank.example',
  },
  /** The web hosts whose addresses the phone app also opens. */
  universalLinkHosts: {
    retailWeb: 'retail.bank.example',
    mobileWeb: 'm.bank.example',
  },
  /** The app's page in each store, by market where it has one. */
  storeLinks: {
    harmonyAppGallery: { cn: 'https://store.bank.example/harmony/cn' },
    androidAppGallery: { ae: 'https://store.bank.example/gallery/ae' },
    googlePlay: {
      ae: 'https://store.bank.example/android/ae',
      in: 'https://store.bank.example/android/in',
    },
    appleAppStore: {
      ae: 'https://store.bank.example/ios/ae',
      in: 'https://store.bank.example/ios/in',
    },
    /** The app that browsers recommend to private clients. */
    privateBankApp: {
      googlePlay: 'https://store.bank.example/android/private-bank',
      appleAppStore: 'https://store.bank.example/ios/private-bank',
    },
  },
  /** The store page that stands for the bank's trading app: the phone app opens the app itself in its place. */
  tradingAppStorePage: 'https://store.bank.example/trading',
  /** The launch scripts of the analytics tag manager. */
  tagManagerScripts: {
    sg: {
      staging: 'https://tags.bank.example/sg/launch-staging.min.js',
      production: 'https://tags.bank.example/sg/launch.min.js',
    },
    ae: {
      staging: 'https://tags.bank.example/ae/launch-staging.min.js',
      production: 'https://tags.bank.example/ae/launch.min.js',
    },
    in: {
      staging: 'https://tags.bank.example/in/launch-staging.min.js',
      production: 'https://tags.bank.example/in/launch.min.js',
    },
    tw: {
      staging: 'https://tags.bank.example/tw/launch-staging.min.js',
      production: 'https://tags.bank.example/tw/launch.min.js',
    },
  },
  /**
   * The loader script of the device-profiling service, for devices that the phone app does not profile itself. Empty
   * when the page brings it along, or none is used.
   */
  deviceProfilingTag: 'https://tags.bank.example/profiling/tag.js',
  /** The chat with the relationship managers, by https: browsers run the script that its host offers. */
  chatHosts: { production: 'https://chat.bank.example', test: 'https://chat-test.bank.example' },
  /** The insurance partner's mobile pages. */
  insurancePartner: {
    production: 'https://insurance.example/remotebank/h5/?channel=HOS',
    test: 'https://insurance-test.example/remotebank/h5/?channel=HOS',
  },
  /** The page of products that the United Arab Emirates show in the discover tab, and its next version. */
  discoverPage: {
    live: 'https://www.bank.example/ae/app/discover',
    preview: 'https://www.bank.example/ae/app/discover-preview',
  },
  /** The banner that stands in when there are no offers: the host of its pictures, and the page of its third tile. */
  defaultBanner: {
    contentHost: 'https://content.bank.example',
    insightsPage: 'https://www.bank.example/insights/?subchancode=mobile-app',
  },
  /**
   * Where a product page, and what its button opens, may lie when a link into the application names them. The
   * application's own origin and that of `discoverPage` count too.
   */
  productPageOrigins: ['https://www.bank.example'],
  /** The phone app takes a navigation to this address as the order to close itself. */
  exitAddress: 'https://exit.bank.example/',
  /** Whether the help drawer lists the module versions from the start, or only after seven presses on the version. */
  showsModuleVersions: true,
  /** Where the device preview sends developers. */
  developerPortal: 'https://developers.bank.example/',
  cookiePolicyAddress: 'https://www.bank.example/cookie-policy',
  /** The English page of Hong Kong's deposit protection scheme. */
  depositProtectionPage: 'https://deposit-protection.example/en',
  /**
   * Local-storage key of the returning-customer flag and seed of the key that hides the welcome name: a change
   * makes every device forget its user.
   */
  returningCustomerKey: 'returning-customer',
  /**
   * The texts under which the earlier app enciphered what it keeps on the phone: 20 characters a key, 16 an
   * initialisation vector. They must be that app's own, or its clients enrol for biometric log-in anew.
   */
  earlierAppKeys: {
    userId: { key: 'example-user-id-key0', iv: 'example-user-iv0' },
    password: { key: 'example-password-key', iv: 'example-pass-iv0' },
  },
  /** The service that judges the risk of a device, and the bank's account with it. */
  deviceProfiling: { server: 'profiling.bank.example', organisationId: 'example1' },
  /** The file that tells the phone app whether it must be upgraded. */
  forcedUpgradeFile: {
    production: 'https://www.bank.example/dxo/maintenance.json',
    test: 'https://uat.bank.example/maintenance.json',
  },
  /** Whoever logs in by this user id gets canned answers in place of the back end's; empty for nobody. */
  testerUserId: 'samplepilot',
  /** The relationship managers' single sign-on: who checks it, the host of this application, the directory's page. */
  managerSignOn: {
    production: {
      portal: 'https://portal.bank.example',
      application: 'https://app.bank.example',
      identityProvider: 'https://directory.bank.example/sign-in?tenant=production&realm=/sso',
    },
    sit: {
      portal: 'https://portal-sit.bank.example',
      application: 'https://app-sit.bank.example',
      identityProvider: 'https://directory.bank.example/sign-in?tenant=sit&realm=/sso',
    },
    uat: {
      portal: 'https://portal-uat.bank.example',
      application: 'https://app-uat.bank.example',
      identityProvider: 'https://directory.bank.example/sign-in?tenant=uat&realm=/sso',
    },
  },
};

/** The same for the retail log-in, apart from the rest since the private bank's clients never load it. */
export const retailLoginSettings = {
  /** The online-banking sites, without a closing slash. */
  sites: {
    production: 'https://online.bank.example',
    sit: 'https://online-sit.bank.example',
    uat: 'https://online-uat.bank.example',
    oat: 'https://online-oat.bank.example',
    taiwan: 'https://online-tw.bank.example',
    taiwanTest: 'https://online-test-tw.bank.example',
  },
  /** Their pages, below the market and the language where a site has several. */
  pages: {
    forgotPassword: '/forgot-password',
    registration: '/register',
    registrationWithAccount: '/register/account',
    registrationWithCard: '/register/card',
    resetWithAccount: '/reset/account',
    resetWithCard: '/reset/card',
    barrierFree: '/barrier-free',
    cardActivation: '/activate-card',
    openAccount: '/open-account',
  },
  privacyNotices: {
    ae: 'https://www.bank.example/ae/privacy-notice',
    in: 'https://www.bank.example/in/privacy-notice',
    vn: 'https://www.bank.example/vn/privacy-notice',
  },
  chinaDepositInsurance: 'https://www.bank.example/cn/deposit-insurance.pdf',
  /** The numbers that error messages name. */
  hotlines: {
    ae: '600 555 0100',
    in: '1800 555 0100',
    cn: '800 555 0100',
    tw: '02-5550-0100',
    vn: '1900 555 010',
    hk: '2555 0100',
  },
  /** The bank's accounts with the device-profiling service, eight characters each. */
  profilingIds: {
    test: 'exampl00',
    indiaTest: 'exampl01',
    ae: 'examplea',
    in: 'examplei',
    cn: 'examplec',
    tw: 'examplet',
  },
  /** Hides whose accepted terms a device keeps, 33 characters: after a change only the back end's record counts. */
  termsSeed: 'example-seed-for-accepted-terms00',
  /** The pictures of the desktop page; where one is empty, the module's own is shown. */
  desktopPictures: { background: '', appStoreBadge: '', googlePlayBadge: '' },
  socialLinks: {
    linkedin: 'https://social.bank.example/linkedin',
    twitter: 'https://social.bank.example/twitter',
    facebook: 'https://social.bank.example/facebook',
  },
};

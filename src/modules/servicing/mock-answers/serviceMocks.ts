/*
 * Supplies the sample content of the landing services and of the settings sections as constant
 * data. The landing page mostly uses deep links built by signOn, while the settings entries use
 * paths inside the app. An entry's onCondition is only a name here; whoever renders the entry has
 * to evaluate it.
 */
import type { Service } from '../stores/serviceRecords';

/**
 * Inserts the target without encoding it, so it may hold only characters that are valid in a
 * query. `STATUS` gives a link that ends in `targetFunction=STATUS`.
 */
const signOn = (targetFunction: string) =>
  `duradaze://landing/common/sso?targetSystem=SERVICES&targetFunction=${targetFunction}`;

/**
 * Profile is the one category whose link is a plain path. The `STATUS` target serves both the
 * secondary action and the Accounts category.
 */
export const landingServices: Service[] = [
  {
    title: 'Service requests',
    secondaryAction: { title: 'Check status', link: signOn('STATUS') },
    quickActions: [
      { title: 'Lost card', description: 'Block it at once', link: signOn('CRDBLKREQ') },
      { title: 'Debit card', description: 'Change its PIN', link: signOn('DCPINSET') },
      { title: 'Statement', description: 'Order a duplicate', link: signOn('ACDUPSTMTREQ') },
      { title: 'Credit card', description: 'Change its PIN', link: signOn('CCPINSET') },
    ],
    categories: [
      { leftIcon: 'UserColored', title: 'Profile', description: 'Keep your details up to date', link: '/' },
      {
        leftIcon: 'DollarCircleColored',
        title: 'Accounts',
        description: 'Follow your requests',
        link: signOn('STATUS'),
      },
      {
        leftIcon: 'CreditCardColored',
        title: 'Cards',
        description: 'Manage your cards',
        link: signOn('CARD_MENU'),
      },
      {
        leftIcon: 'LoanColored',
        title: 'Loans',
        description: 'Manage your loans',
        link: signOn('LOAN_MENU'),
      },
    ],
  },
];

/**
 * Spread into both biometric entries, which differ only in icon and condition, so a change of
 * title or path here reaches both.
 */
const loginMethods = { title: 'Login Methods', link: '/biometric/manageBiometric' };

/**
 * The `about` category has neither entrys nor a link, so a reader of this list must cope with both
 * being absent.
 */
export const settingsServices: Service[] = [
  {
    id: 'appconfig',
    title: 'Settings',
    categories: [
      {
        id: 'security',
        leftIcon: 'AlarmColored',
        rightIcon: 'CaretRight',
        title: 'Password and Security Settings',
        tabTitle: 'Security',
        entrys: [
          {
            leftIcon: 'ShieldCheck',
            title: 'DE Dazuvi Key',
            onCondition: 'isDuRadazeKeyAvailable',
            link: '/change-soft-token-pin',
          },
          { ...loginMethods, leftIcon: 'FaceID', onCondition: 'isFaceIdAvailable' },
          { ...loginMethods, leftIcon: 'FingerPrint', onCondition: 'isTouchIdAvailable' },
        ],
      },
      {
        id: 'communication',
        leftIcon: 'ChatCircle',
        rightIcon: 'CaretRight',
        title: 'Communication Settings',
        tabTitle: 'Communication',
        entrys: [
          {
            leftIcon: 'Megaphone',
            title: 'Push Notification',
            link: '/notification/manage',
            onCondition: 'showNotification',
          },
        ],
      },
    ],
  },
  {
    id: 'otherlinks',
    title: 'Other Links',
    categories: [{ id: 'about', leftIcon: 'InfoColored', title: 'Help and About', rightIcon: 'CaretRight' }],
  },
];

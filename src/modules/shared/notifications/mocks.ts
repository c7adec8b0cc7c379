/*
 * Plays the notification inbox for the Taiwan market from a list held in memory. The fixed notices
 * are turned into messages once, when the module loads. Listing reads that list and acknowledging
 * replaces it, so a message marked or deleted stays so for later calls until the module is loaded
 * again.
 */
import { Market } from '@/services/environment/environment';
import type { MockConfig, MockHandler } from '@/services/mock/records';
import { deploymentSettings } from '@/services/settings';
import { BASE_PATH, SHARED_API_PATHS } from '../api';
import { succeed } from '../mockSuccess';

/**
 * The label goes into the link as a header title too, where its Chinese characters have to be
 * percent-encoded.
 */
const openPage = (label: string, targetFunction: string): string =>
  JSON.stringify({
    richPrimaryCTALabel: label,
    richPrimaryCTAURL: `duradaze://landing/common/sso?targetSystem=WEALTH&targetFunction=${targetFunction}&plugin_floatCloseButton=false&plugin_headerTitle=${encodeURIComponent(label)}&plugin_headerBackgroundColor=#09296F`,
  });
const withoutLink = JSON.stringify({ richPrimaryCTALabel: '', richPrimaryCTAURL: '' });
const withPicture = JSON.stringify({
  richMediaURL: `${deploymentSettings.origins.publicWeb}/notices/autumn.png`,
});

/** Title, text and payload of each notification, newest first. */
const NOTICES: readonly (readonly [title: string, text: string, payload?: string])[] = [
  ['基金申購成交通知', '您申購的基金已完成交易，單位數已入帳。', openPage('查看基金', 'fund')],
  ['基金配息通知', '您持有的基金已配發收益，款項已存入您的帳戶。', openPage('查看基金', 'fund')],
  ['基金淨值到價通知', '您關注的基金淨值已達到您設定的價位。', openPage('查看基金', 'fund')],
  ['定期定額扣款通知', '本月定期定額扣款成功。', withoutLink],
  ['帳戶入帳通知', '您的臺幣帳戶有一筆款項入帳。'],
  ['帳戶轉出通知', '您的臺幣帳戶有一筆款項轉出。'],
  ['定期存款到期通知', '您的定期存款將於三日後到期，請留意續存設定。', withoutLink],
  ['貸款繳款提醒', '您的貸款將於五日後扣款，請確認帳戶餘額。', openPage('查看貸款', 'loan')],
  ['貸款利率調整通知', '您的貸款利率將自下月起調整。', openPage('查看貸款', 'loan')],
  ['信用卡消費通知', '您的信用卡有一筆新的消費。', openPage('查看信用卡', 'card')],
  ['信用卡帳單通知', '您本月的信用卡帳單已產生。', openPage('查看帳單', 'card')],
  ['信用卡繳款提醒', '您的信用卡帳單將於明日到期。', openPage('立即繳款', 'card')],
  ['匯率到價通知', '美元兌臺幣匯率已達到您設定的價位。', openPage('查看匯率', 'exchange')],
  ['匯率到價通知', '日圓兌臺幣匯率已達到您設定的價位。', openPage('查看匯率', 'exchange')],
  ['外幣換匯完成通知', '您的外幣換匯已完成。', withoutLink],
  ['證券成交通知', '您委託買進的股票已成交。', openPage('查看證券', 'securities')],
  ['證券委託失效通知', '您委託賣出的股票未成交，委託已失效。', openPage('查看證券', 'securities')],
  ['股利入帳通知', '您持有的股票已發放現金股利。'],
  ['活動登錄成功通知', '您已成功登錄秋季理財活動。', withPicture],
  ['秋季理財活動', '活動期間申購指定基金，享手續費優惠。', withPicture],
  ['活動即將結束', '秋季理財活動將於本週結束。', withPicture],
  ['系統維護通知', '本行將於週日凌晨進行系統維護。'],
  ['歡迎使用訊息中心', '重要的帳務與理財訊息都會顯示在這裡。'],
];

/**
 * Date.UTC counts months from zero, so 10 is November. A fixed time keeps the list the same on
 * each run.
 */
const NEWEST = Date.UTC(2026, 10, 30, 8);
const HOUR = 3_600_000;

/**
 * Notices lie seven hours apart: place 0 has the newest time, place 2 is fourteen hours older. Ids
 * count down from 99 in their last two digits, so place 22 ends in 77; past place 89 they would
 * lose a digit. The binding is reassigned by acknowledge.
 */
let messages = NOTICES.map(([title, text, payload = ''], place) => {
  const time = NEWEST - place * 7 * HOUR;
  return {
    'notification-id': `202611300000000000${String(99 - place)}`,
    notificationStatus: 'unread',
    topic: 'NOTIF_HUB',
    payload,
    // The oldest ones come in seconds, as the service has sent them.
    timestamp: String(place < 21 ? time : time / 1000),
    title,
    'cipher-text': text,
  };
});

/**
 * Without an id the whole list is returned; with one, the list holds that message or is empty. The
 * fallback to an empty object is needed because JSON.parse throws on an empty body.
 */
const listMessages: MockHandler = (store, request) => {
  const { notificationId } = JSON.parse(request.requestBody || '{}');
  const notificationMessageList = messages.filter(
    (message) => !notificationId || message['notification-id'] === notificationId,
  );
  return succeed({ notificationMessageList })(store, request);
};

const acknowledge: MockHandler = (store, request) => {
  const { 'ack-list': ids = [], operate } = JSON.parse(request.requestBody || '{}');
  // Returning an empty array from flatMap drops the message, a one-element array keeps it. Any
  // operation other than DELETE marks the message as read, and ids that match nothing change
  // nothing.
  messages = messages.flatMap((message) => {
    if (!ids.includes(message['notification-id'])) return [message];
    return operate === 'DELETE' ? [] : [{ ...message, notificationStatus: 'read' }];
  });
  return succeed({})(store, request);
};

/** What the mock environment answers to the calls of the notification inbox. */
export const notificationMocks: Partial<Record<Market, MockConfig>> = {
  [Market.TW]: {
    [BASE_PATH.COMMON_PREFERENCE + SHARED_API_PATHS.INBOX_MESSAGES]: listMessages,
    [BASE_PATH.COMMON_PREFERENCE + SHARED_API_PATHS.SET_INBOX_MESSAGES_STATUS]: acknowledge,
  },
};

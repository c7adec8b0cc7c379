/*
 * Holds the footer texts in traditional Chinese for Hong Kong, loaded on demand and leading to the
 * same addresses as the other languages.
 */
import { clientWebPages } from '../clientWebPages';
import type { FooterTexts } from './en';

/**
 * The pieces join without spaces around the links: 在閱讀我們的 + 使用條款 + 和 + 私隱聲明 + 之前… When one piece
 * is reworded, read the whole sentence again, since none of them stands alone.
 */
export const footerZhHK: FooterTexts = {
  importantInfo: '重要資訊',
  importantInfoContent:
    '所示數字為您投資組合的非正式中期估值，僅供參考，不能代替您的正式結單。價格、圖表、價值及匯率均為參考數據，可能有所延遲，並不構成買賣任何產品的要約或招攬。按市值計價的價值並非交易可以平倉或終止的價值。總額以您最新的持倉以及投資組合概覽和戶口結單所用的美元匯率為準，並可能因四捨五入而與各項持倉的總和有所不同。應計利息可能僅在展開持倉時顯示。有關資料來自本行認為可靠的來源，但未經本行獨立核實。本行對資料的任何錯誤、遺漏或延誤，以及因依賴該等資料而引致的任何損失，概不承擔責任。如對任何估值有疑問，請聯絡您的私人銀行家。',
  importantInfoContentSg:
    '非銀行存款人的新加坡元存款由新加坡存款保險公司承保，依法每位存款人在每家計劃成員的承保總額上限為 100,000 新加坡元。外幣存款、雙幣投資、結構性存款及其他投資產品不受承保。詳情請諮詢您的私人銀行家。',
  subInfo: '僅適用於香港賬務中心\n戶口的存款',
  footerTextBefore: '在閱讀我們的',
  footerTncLinkText: '使用條款',
  footerTncUrl: clientWebPages.userAgreement,
  footerTextMiddle: '和',
  footerPrivacyLinkText: '私隱聲明',
  footerPrivacyUrl: clientWebPages.privacyPolicy,
  footerTextEnd: '之前，請勿依賴本網站的任何資訊，\n也請勿向我們傳送任何資訊或資料。',
  footerContactTextBefore: '如有任何疑問，請',
  footerContactUsLinkText: '聯絡我們',
  footerContactUsUrl: clientWebPages.contact,
  footerContactTextMiddle: '或瀏覽我們的',
  footerHomepageLinkText: 'ZV私人銀行主頁',
  footerHomepageUrl: clientWebPages.home,
  footerContactTextAfter: '了解更多資訊。',
  copyright: '版權所有 © 2026 Kestrova私人銀行。保留所有權利。',
};

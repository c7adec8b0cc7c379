/**
 * Holds the texts in traditional Chinese, with the same set of keys as the simplified table, and
 * is likewise loaded on demand by its export name. The two differ in wording as well as in script:
 * search is 搜尋 here and 搜索 there, and the names for the Australian exchange differ too. Converting
 * the characters of one table would therefore not produce the other, and a changed text has to be
 * translated in both. Keys left out here, such as tarsel.title, are left out there as well.
 */
export const zhHK = {
  pages: {
    marketViews: {
      title: '市場觀點',
    },
    tarsel: {
      marketViews: '市場觀點',
    },
    equities: {
      equityTrading: '股票交易',
      maintenance: {
        title: '服務不可用',
        ok: '確定',
      },
      buttonTxtOk: '確定',
      errorMsg: '非常抱歉，系統目前出現問題。',
      tryAgain: '請稍後再試。',
      setupEquitiesTrading: '設定股票交易',
      needHelpSettingUp: '需要協助設定嗎？',
      connectPrivateBanker: '如需協助，請聯絡您的私人銀行客戶經理。',
      tradeAcrossTitle: '覆蓋 14 個主要交易所',
      tradeAcrossSubtitle: '涵蓋美國、歐洲、英國、亞洲及澳洲',
      usStockExchangesHeader: '美國：',
      enableEquityTitle: '股票交易尚未啟用',
      enableEquityContent: '如需協助請聯絡您的私人銀行客戶經理',
      rmOnlyFeatureTitle: '此功能僅適用於相關客戶。',
      gatewayTitle: '交易全球股票',
      portfolioSearch: '搜尋',
      portfolioTitle: '投資組合',
      noResults: '找不到相符結果',
      drawerTitle: '選擇投資組合',
      disclosureTitle: '風險披露',
      disclosureContent1: '1. 只會列出您獲得授權交易的投資組合。',
      disclosureContent2: '2. 如未顯示您屬意的投資組合，請聯絡您的私人銀行客戶經理。',
      exchanges: {
        us: {
          label: '美國',
          header: '美國：',
          list: {
            NYSE: '紐約證券交易所（NYSE）',
            NMS: '納斯達克（NMS）',
            ASE: 'NYSE AMEX (ASE)',
            ARCA: 'NYSE ARCA (ARCA)',
            BATS: 'Cboe 全球市場（BATS）',
          },
        },
        europe: {
          label: '歐洲',
          header: '歐洲：',
          list: {
            SIX: '瑞士證券交易所（SIX）',
            XETRA: '德意志交易所（XETRA）',
            XAMS: '阿姆斯特丹泛歐交易所（XAMS）',
            XPAR: '巴黎泛歐交易所（XPAR）',
          },
        },
        uk: {
          label: '英國',
          header: '英國：',
          list: {
            LSE: '倫敦證券交易所（LSE）',
          },
        },
        asia: {
          label: '亞洲／澳洲',
          header: '亞洲／澳洲：',
          list: {
            SGX: '新加坡交易所（SGX）',
            HKEX: '香港交易所（HKEX）',
            TSE: '東京證券交易所（TSE）',
            ASX: '澳洲證券交易所（ASX）',
          },
        },
      },
    },
  },
};

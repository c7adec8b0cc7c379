/**
 * Holds the texts in simplified Chinese under the same paths as the English table. The equities
 * group is translated in full, but only marketViews is given for tarsel, and groups such as
 * wealthNeeds, filter and common are left to English. investLocales imports the table on demand
 * and picks it by the name zhCN, so the export must keep that name. A key spelt differently from
 * its English twin would never be found by the callers. The number 14 in tradeAcrossTitle matches
 * the exchanges listed here and changes with them.
 */
export const zhCN = {
  pages: {
    marketViews: {
      title: '市场观点',
    },
    tarsel: {
      marketViews: '市场观点',
    },
    equities: {
      equityTrading: '股票交易',
      maintenance: {
        title: '服务不可用',
        ok: '确定',
      },
      buttonTxtOk: '确定',
      errorMsg: '非常抱歉，系统目前出现问题。',
      tryAgain: '请稍后再试。',
      setupEquitiesTrading: '设置股票交易',
      needHelpSettingUp: '需要协助设置吗？',
      connectPrivateBanker: '如需协助，请联系您的私人银行客户经理。',
      tradeAcrossTitle: '覆盖 14 个主要交易所',
      tradeAcrossSubtitle: '涵盖美国、欧洲、英国、亚洲及澳洲',
      usStockExchangesHeader: '美国：',
      enableEquityTitle: '股票交易尚未启用',
      enableEquityContent: '如需协助请联系您的私人银行客户经理',
      rmOnlyFeatureTitle: '此功能仅适用于相关客户。',
      gatewayTitle: '交易全球股票',
      portfolioSearch: '搜索',
      portfolioTitle: '投资组合',
      noResults: '未找到匹配结果',
      drawerTitle: '选择投资组合',
      disclosureTitle: '风险披露',
      disclosureContent1: '1. 只会列出您获得授权交易的投资组合。',
      disclosureContent2: '2. 如未显示您属意的投资组合，请联系您的私人银行客户经理。',
      exchanges: {
        us: {
          label: '美国',
          header: '美国：',
          list: {
            NYSE: '纽约证券交易所（NYSE）',
            NMS: '纳斯达克（NMS）',
            ASE: 'NYSE AMEX (ASE)',
            ARCA: 'NYSE ARCA (ARCA)',
            BATS: 'Cboe 全球市场（BATS）',
          },
        },
        europe: {
          label: '欧洲',
          header: '欧洲：',
          list: {
            SIX: '瑞士证券交易所（SIX）',
            XETRA: '德意志交易所 (XETRA)',
            XAMS: '阿姆斯特丹泛欧交易所 (XAMS)',
            XPAR: '巴黎泛欧交易所 (XPAR)',
          },
        },
        uk: {
          label: '英国',
          header: '英国：',
          list: {
            LSE: '伦敦证券交易所（LSE）',
          },
        },
        asia: {
          label: '亚洲／澳洲',
          header: '亚洲／澳洲：',
          list: {
            SGX: '新加坡交易所（SGX）',
            HKEX: '香港交易所（HKEX）',
            TSE: '东京证券交易所（TSE）',
            ASX: '澳大利亚证券交易所 (ASX)',
          },
        },
      },
    },
  },
};

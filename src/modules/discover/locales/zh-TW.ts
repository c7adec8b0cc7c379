/**
 * Taiwan's Chinese texts, under the English table's key paths but covering only some of them.
 */
export const zhTW = {
  pages: {
    landing: { 'recommended-for-you': '為您推薦' },
    'product-list-in': { 'back-label': '申請 & 優惠', 'filter-all': '全部', empty: '目前沒有相關產品。' },
    'product-detail': { 'no-internet': '網路連線失敗' },
    common: { commonErrorMsg: '很抱歉，目前無法處理您的交易，請稍後再試。' },
  },
};

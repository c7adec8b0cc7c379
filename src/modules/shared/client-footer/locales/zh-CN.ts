/*
 * Holds the footer texts in simplified Chinese, loaded only when the import function in
 * `clientFooterLocales` is called.
 */
import { clientWebPages } from '../clientWebPages';
import type { FooterTexts } from './en';

/**
 * The pieces follow Chinese word order: the request not to rely on the site stands in
 * `footerTextEnd`, after the links, where English has only a full stop. The annotation turns a
 * missing or misspelt key into a compile error.
 */
export const footerZhCN: FooterTexts = {
  importantInfo: '重要信息',
  importantInfoContent:
    '所示数字为您投资组合的非正式中期估值，仅供参考，不能代替您的正式结单。价格、图表、价值及汇率均为指示性数据，可能有所延迟，并不构成买卖任何产品的要约或招揽。按市值计价的价值并非交易可以平仓或终止的价值。总额以您最新的持仓以及投资组合概览和账户结单所用的美元汇率为准，并可能因四舍五入而与各项持仓的总和有所不同。应计利息可能仅在展开持仓时显示。有关资料来自本行认为可靠的来源，但未经本行独立核实。本行对资料的任何错误、遗漏或延误，以及因依赖该等资料而引致的任何损失，概不承担责任。如对任何估值有疑问，请联系您的私人银行家。',
  importantInfoContentSg:
    '非银行存款人的新加坡元存款由新加坡存款保险公司承保，依法每位存款人在每家计划成员的承保总额上限为 100,000 新加坡元。外币存款、双币投资、结构性存款及其他投资产品不受承保。详情请咨询您的私人银行家。',
  subInfo: '仅适用于香港账务中心\n账户的存款',
  footerTextBefore: '在阅读我们的',
  footerTncLinkText: '使用条款',
  footerTncUrl: clientWebPages.userAgreement,
  footerTextMiddle: '和',
  footerPrivacyLinkText: '隐私声明',
  footerPrivacyUrl: clientWebPages.privacyPolicy,
  footerTextEnd: '之前，请勿依赖本网站的任何信息，\n也请勿向我们发送任何信息或资料。',
  footerContactTextBefore: '如有任何疑问，请',
  footerContactUsLinkText: '联系我们',
  footerContactUsUrl: clientWebPages.contact,
  footerContactTextMiddle: '或浏览我们的',
  footerHomepageLinkText: 'ZV私人银行主页',
  footerHomepageUrl: clientWebPages.home,
  footerContactTextAfter: '了解更多信息。',
  copyright: '版权所有 © 2026 Kestrova私人银行。保留所有权利。',
};

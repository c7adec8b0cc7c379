/*
 * Holds the terms documents by market, for use while the back end has named none. Two small
 * builders fill the table: one makes a single English PDF entry, the other a Chinese and an
 * English entry that share file name and version and differ in title and in the "zh" or "en" of
 * the address. A market without an entry, such as Singapore, has no fallback.
 */
import type { Market } from '@/services/environment/environment';
import { deploymentSettings } from '@/services/settings';
import type { Terms } from './systemPreferences';

const { publicWeb } = deploymentSettings.origins;

/**
 * The market code becomes part of the path, so relvo('ae', '2025102301') points to
 * "/ae/terms/relvo.pdf" under the public origin.
 */
const relvo = (market: Market, version: string): Terms => ({
  relvo: {
    en: { title: 'Relvo TNC', version, url: `${publicWeb}/${market}/terms/relvo.pdf`, type: 'pdf' },
  },
});

/** A document of mainland China: the same file name and version in both languages. */
const chinese = (file: string, version: string, chineseTitle: string, englishTitle: string) => ({
  'zh-CN': { title: chineseTitle, version, url: `${publicWeb}/cn/zh/terms/${file}` },
  en: { title: englishTitle, version, url: `${publicWeb}/cn/en/terms/${file}` },
});

/** The documents that hold while the back end has named none. */
export const termsFallbacks: Partial<Record<Market, Terms>> = {
  ae: relvo('ae', '2025102301'),
  in: relvo('in', '2025092901'),
  cn: {
    PP: chinese(
      'online-banking-privacy',
      '20250318',
      '个人网上银行隐私政策',
      'Online Banking Private Policy',
    ),
    SENSITIVE: chinese(
      'sensitive-information.pdf',
      '20250906',
      '个人敏感信息授权函',
      'Personal Sensitive Information',
    ),
    TPD: chinese(
      'third-party-disclosure.pdf',
      '20250401',
      '个人信息第三方披露同意函',
      'Third Party Disclosure of Personal Information',
    ),
    CBT: chinese(
      'cross-border-transfer.pdf',
      '20250401',
      '个人信息跨境传输同意函',
      'Cross Border Transfer of Personal Information',
    ),
    MPP: chinese('mobile-banking-privacy', '20250906', '移动银行隐私政策', 'Mobile Banking Privacy Policy'),
    CFCA: chinese(
      'digital-certificate',
      '20241015',
      'Kestrova银行客户申请使用CFCA数字证书之授权同意条款',
      'Kestrova Bank Customers’ Consent Terms to Apply for and use the CFCA Digital Certificate',
    ),
    MTNC: chinese('online-banking', '20250424', '个人电子银行服务条款', 'Online Banking Terms & Conditions'),
  },
};

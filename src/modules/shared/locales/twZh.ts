import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * Needed for one link, the branch page, whose path names the language: /tw/zh/branches here,
 * /tw/en/branches in twEn. The link is built when this module is first imported, which may be long
 * after the start of the program, and keeps the origin the settings had at that moment. If origins
 * were undefined, this line would throw and the import() would reject, so none of the texts in
 * this table would arrive.
 */
const { publicWeb } = deploymentSettings.origins;

/**
 * Shared by the password form and the user-name form. Each spreads these texts and then adds one
 * of its own, 'uppercase-lowercase' for the password and 'only-alpha-num' for the user name. A
 * change here shows in both forms; wording for one form alone goes after the spread, where a
 * repeated key wins. The eight keys are the same as in taiwanRules of twEn. A ninth would land
 * under both 'rules-error-message' entries, so the English needs it in both places. These are
 * messages only, and '長度不符！' states no limits, so the limits themselves are not to be looked for
 * here.
 */
const rules = {
  'no-content': '請輸入',
  'min-max': '長度不符！',
  'no-same-as-cust-id': '不得包含可識別個人身分的資訊，例如身分證字號。',
  'only-alpha-num-symbol': '請勿輸入空白或全形字元。',
  'alpha-num': '須包含英文字母及數字！',
  'continuation-character': '不得為連續的數字或英文字母。',
  'sequences-character': '不得為相同的數字或英文字母。',
  'no-keywords': '請輸入其他英數字元。',
};

/**
 * Called three times while the table is built, with 'Face ID', 'Touch ID' and '指紋', and puts kind
 * in twice without spaces around it, as the Chinese sentence needs none. The names are fixed at
 * that point, just as in twEn. Writing {{key}} in place of ${kind} would leave two placeholders in
 * each subtitle, and the locale test would compare '{{key}},{{key}}' with the '' of the English
 * and fail for all three.
 */
const authorizeNotice = (kind: string) =>
  `我們將記住您的「身分證字號」，您可使用${kind}取代使用者名稱及密碼登入ZVB行動銀行服務。提醒您！儲存於此行動裝置的${kind}皆可登入此裝置上的ZVB行動銀行。`;

/**
 * Spread into the biometric 'network' and 'general-exception' errors, each of which adds a button
 * text, '確定'. The spread copies title and message into a new object, so the added action touches
 * neither this constant nor the other error. In twEn the same two errors use the constant
 * directly, as they add no action there. 'common-sso' reads the fields by name, because its text
 * is called content; a spread there would create a message key that its entry does not otherwise
 * have.
 */
const requestFailed = { title: '提醒', message: '抱歉，我們無法處理您的請求，請稍後再試。' };
/**
 * Holds just the part that 'register-fail' and 'cancel' have in common. The buttons differ and are
 * added after the spread: a failed registration offers '稍後啟用' and '重試', a cancelled one only
 * '稍後啟用'. Moving action in here would give both the same buttons. The title is general, unlike
 * '{{key}}啟用失敗' of 'unavailable', which matches the English, where the title for these two errors
 * has no placeholder either.
 */
const enableFailed = { title: '啟用失敗', message: '無法為您完成設定，請重試或稍後啟用。' };

/** The traditional-Chinese texts of Taiwan. */
export const twZh: TextTable = {
  'shared-modules': {
    failure: {
      message: '抱歉，無法載入此內容。',
      'page-title': '無法開啟頁面',
      'page-message': '請檢查您的網路連線，然後再試一次。',
      retry: '再試一次',
      back: '返回',
    },
    error: { common: { GENERAL_EXCEPTION: '我們無法處理您的請求。' } },
    'multi-factor-form': {
      title: '簡訊動態密碼',
      description: '請輸入簡訊動態密碼。\n \n動態密碼已傳送至您指定的手機號碼 ',
      resend: { action: '重新傳送', countdown: '重新傳送動態密碼（{{countdown}}秒）' },
      'web-id-desc': '輸入動態密碼前請核對網頁識別碼 ',
      note: '連續錯誤3次可能導致驗證失敗。請謹慎填寫，並確認您的手機運作正常且簡訊儲存空間充足。',
      error: {
        GENERAL_EXCEPTION: '抱歉，目前無法處理您的請求。請稍後再試，或致電客戶服務中心 (02)5550-0100。',
      },
      'error-modal': { action: { ok: '確定' } },
    },
    'useful-link-drawer': {
      title: { none: '', about: '協助與關於', faq: '常見問題' },
      'about-drawer': {
        about: { 'app-version': '應用程式版本' },
        'module-versions': { title: '已安裝模組版本' },
        'visit-us': {
          title: '造訪我們',
          branch: { title: '自動櫃員機與分行據點', link: `${publicWeb}/tw/zh/branches` },
        },
        'need-help': {
          title: '需要協助？',
          'contact-us': { title: '聯絡我們', description: '', local: '電話銀行' },
          faq: { title: '常見問題', description: '自助查詢常見問題。' },
          'system-info': {
            title: '系統資訊',
            'mobile-version': 'DE Dazuvi版本',
            'os-version': '作業系統版本',
            'device-id': '裝置識別碼',
          },
        },
      },
      'faq-drawer': {
        'contact-us': { title: '電話銀行號碼', description: '請致電電話銀行熱線，取得即時協助' },
        tnc: { title: '條款與細則' },
      },
      copyright: { icon: '©', owner: 'Kestrova銀行', 'right-reserved': '版權所有。' },
    },
    'common-sso': {
      'generic-error': { title: requestFailed.title, content: requestFailed.message, ok: '確定' },
    },
    biometric: {
      'localized-reason': '使用生物辨識登入',
      'localized-cancel': '取消',
      key: { face: 'Face ID', touch: 'Touch ID', biometric: '生物辨識', unsupported: '' },
      'authorize-dialog': {
        title: '啟用生物辨識登入',
        subtitle: {
          face: authorizeNotice('Face ID'),
          touch: authorizeNotice('Touch ID'),
          biometric: authorizeNotice('指紋'),
        },
        action: { enable: '確認', cancel: '取消' },
      },
      error: {
        unavailable: {
          title: '{{key}}啟用失敗',
          message: '請於手機設定中允許DE Dazuvi使用{{key}}，或使用使用者名稱及密碼登入',
          action: { 'enable-later': '稍後啟用', settings: '前往設定' },
        },
        'not-enroll': {
          title: '提醒您',
          message: '尚未設定{{key}}。請於裝置設定中啟用生物辨識驗證。',
          action: { ok: '確定' },
        },
        'enrollment-change': {
          title: '{{key}}已停用或無法使用',
          message: '系統偵測到您的{{key}}已停用或變更，請重新驗證。',
          action: { ok: '確定' },
        },
        'identify-fail': {
          title: '抱歉',
          message: '您的{{key}}驗證失敗次數過多。請重試，或使用正確的使用者名稱及密碼登入。',
          action: { retry: '重試', ok: '確定' },
        },
        lock: {
          title: '提醒您',
          message: '您的{{key}}驗證失敗次數過多。請解鎖螢幕後重試，或使用正確的使用者名稱及密碼登入。',
          action: { retry: '重試', ok: '確定' },
        },
        'register-fail': { ...enableFailed, action: { 'enable-later': '稍後啟用', 'try-again': '重試' } },
        cancel: { ...enableFailed, action: { 'enable-later': '稍後啟用' } },
        network: { ...requestFailed, action: { ok: '確定' } },
        'general-exception': { ...requestFailed, action: { ok: '確定' } },
      },
    },
    'system-info': {
      'force-upgrade': {
        'default-title': '需要升級',
        'default-message': 'Kestrova行動銀行已有新版本，請立即升級！',
        appStoreUpgrade: '立即升級',
        playStoreUpgrade: '立即升級',
        appGalleryUpgrade: '立即升級',
      },
      maintenance: {
        'default-title': '定期維護',
        'default-message':
          '為提供更優質的服務，網路銀行及行動銀行正進行系統維護作業。維護期間服務仍可正常使用，若遇速度緩慢或偶爾無法登入，請稍後再試。造成不便，敬請見諒。',
        close: '確定',
        'offline-pin': '產生離線PIN碼',
      },
      'internet-error-modal': {
        title: '提醒',
        content: '連線失敗，請稍後再試。',
        action: { ok: '確定' },
      },
    },
    relvo: {
      tnc: { title: '條款與細則', agree: '已閱讀並同意' },
      'generic-error': {
        title: '服務暫停',
        content: '服務暫時無法使用，請稍後再試。',
        ok: '確定',
        loading: '請稍候，正在為您啟動Relvo。',
      },
    },
    'click-to-chat': {
      'generic-error': {
        title: '服務暫停',
        content: '抱歉，因系統問題，線上對話目前無法使用，請稍後再試。',
        ok: '確定',
        loading: '請稍候，正在為您啟動線上對話。',
      },
    },
    'note-card': { title: '備註', showLess: '收合', showMore: '更多' },
    'change-password': {
      action: { Done: '立即登出', Continue: '確認' },
      notice: {
        'expired-title': '請立即變更您的密碼',
        'expired-description': '為加強保護您的帳戶，您可立即變更密碼。',
        'remind-delay-title': '請變更您的密碼',
        'remind-delay-description': '提醒您！您的密碼已超過3個月未變更，建議您經常變更密碼。謝謝。',
        action: {
          'change-pass-word': '變更密碼',
          remind: '下次再變更',
          'remind-delay': '3個月後再提醒',
        },
      },
      form: {
        title: '變更密碼',
        'header-text': '您的密碼已到期',
        'form-label': {
          oldPass: '目前密碼',
          newPass: '輸入新密碼',
          confirmPass: '再次輸入新密碼',
          forgot: '忘記密碼？',
        },
        'error-message': { 'confirm-pass': '確認新密碼不一致，請重新輸入！' },
        tips: { title: '注意事項' },
        'rules-error-message': { ...rules, 'uppercase-lowercase': '須包含一個大寫及一個小寫英文字母。' },
      },
      'error-modal': { action: { ok: '確定' } },
      successful: {
        'header-title': '完成',
        'content-title': '您已成功變更固定密碼。',
        'content-text': '為確保您的安全，請使用新密碼重新登入以繼續使用服務。',
      },
    },
    'change-username': {
      action: { Done: '立即登出', Continue: '確認' },
      form: {
        title: '變更使用者名稱',
        'form-label': {
          oldUsrName: '目前使用者名稱',
          newUsrName: '新使用者名稱',
          confirmUsrName: '確認使用者名稱',
          pass: '輸入密碼',
        },
        'error-message': {
          'confirm-UsrName': '確認新使用者名稱不一致，請重新輸入！',
          'same-as-old-usr-name': '不得與目前使用者名稱相同！',
        },
        tips: { title: '注意事項' },
        'rules-error-message': { ...rules, 'only-alpha-num': '僅接受英文字母及數字。' },
      },
      successful: {
        'header-title': '完成',
        'content-title': '您已成功變更使用者名稱。',
        'content-text': '為確保您的安全，請使用新使用者名稱重新登入以繼續使用服務。',
      },
    },
    'zv-key': {
      'zv-key-register-entry': {
        title: '裝置綁定升級',
        'sub-title': '安全第一，轉帳更快',
        feature1: '透過手機驗證強化身分識別，提升交易安全',
        feature2: '使用生物辨識或行動推播確認轉帳交易',
        toolTip: {
          title: '提醒您',
          content: '若未完成裝置綁定升級，您的臺幣非約定轉帳交易限額將會調降。點此<a>查看詳情</a>。',
        },
        'notice-modal': {
          title: '提醒您',
          content1:
            '若未完成裝置綁定升級，您的臺幣非約定轉帳交易限額已調降為每筆NT$30,000／每日NT$50,000／每月NT$150,000。如欲使用原限額，請儘速升級裝置綁定。',
          content2:
            '（原限額：每筆NT$100,000／每日NT$200,000／每月NT$1,000,000。以他行帳戶申請的數位帳戶維持原限額：每筆NT$10,000／每日NT$30,000／每月NT$50,000）',
          action: { close: '關閉' },
        },
        action: { 'enable-later': '略過', 'enable-now': '一步升級' },
      },
      'wifi-reminder': {
        title: '手機驗證',
        description: '將啟用以下功能',
        feature1: '- 交易驗證（Face ID/Touch ID）',
        feature2: '- 交易推播確認',
        'registered-phone': '<label>您留存於本行的手機號碼為<br/>{{ phoneNumber }}</label>',
        'turn-off-wifi': '<label>請使用4G/5G網路連線<br/>（請關閉WiFi）</label>',
        'read-agree-tnc': '本人已閱讀並同意以下<a>條款與細則</a>。',
        notice: {
          title: '提醒：',
          dec1: '將同時啟用「推播通知」。',
          dec2: '進行SIM卡認證時，請關閉行動裝置上的VPN／防火牆軟體服務。若您使用雙卡手機，請使用留存於本行的手機號碼之SIM卡。',
          dec3: '若您身處國外並使用國際漫遊服務上網，SIM驗證可能無法正常運作。',
          dec4: '本服務為憑證機構提供的「以手機號碼進行身分認證服務」之裝置認證服務。',
        },
        'not-connect-modal': {
          title: '驗證未完成',
          content:
            '請確認SIM卡狀態及4G/5G網路連線正常後再試一次。您亦可前往「設定」啟用生物辨識／推播動態密碼交易驗證功能。',
          action: { 'verify-later': '下次再設定', 'try-again': '重試' },
        },
        termsAndConditions: { done: '本人已閱讀並同意' },
        action: { back: '返回', continue: '繼續' },
      },
      result: {
        'default-error-title': '驗證失敗',
        action: { 'verify-later': '稍後驗證', 'try-again': '重試' },
        'good-to-go-result': {
          title: '驗證完成',
          content: '您已成功完成行動銀行裝置綁定。',
          action: { done: '開始使用' },
        },
      },
    },
  },
};

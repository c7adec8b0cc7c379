/*
 * Supplies the Vietnamese texts, fetched through the import() under vn. With no vi table under
 * everyMarket, the language rests on this table alone, and the more than 50 entries that the
 * locale test asks for must all come from here. Whole sections that other tables have, such as
 * 'note-card' and 'change-password', have no Vietnamese wording. The terms, privacy and FAQ links
 * are left to vnEn. Wording used by several errors sits in two constants; other repeats are
 * written out, as with the face and touch subtitles, which are equal and have to be edited
 * together.
 */
import { deploymentSettings } from '@/services/settings';
import type { TextTable } from './TextTable';

/**
 * Goes into a single text, 'oversea-number', which is a sentence with an HTML link inside. Because
 * the words around the address are translated, the whole string has to be given again, address
 * included. Its path, /vn/phone-banking, must be kept equal to the one in vnEn by hand: the locale
 * test compares only names in double braces, so two differing links would still pass. The value is
 * read from the settings once, when this module is first imported.
 */
const { publicWeb } = deploymentSettings.origins;

/**
 * The title says what went wrong and the message only asks the user to try again later, so the
 * message shown alone would not tell what failed. 'common-sso' takes both by name and stores the
 * message as content. The biometric 'network' and 'general-exception' errors spread the pair into
 * objects of their own and add an 'OK' button. Neither string has a placeholder, so the English of
 * these three places must have none either. The GENERAL_EXCEPTION texts are worded separately and
 * do not follow a change made here.
 */
const requestFailed = {
  title: 'Rất tiếc, chúng tôi không thể xử lý yêu cầu của bạn.',
  message: 'Vui lòng thử lại sau.',
};
/**
 * These are plain strings, not templates, so {{key}} is left in them for the code that shows the
 * text; it must stay untranslated and spelled the same. 'register-fail' and 'cancel' both spread
 * this pair, which makes four entries in the locale test, each with the list '{{key}}'. Dropping
 * it from the title alone would give '' against '{{key}}' in the English and fail for both errors.
 * The buttons are added after each spread because they differ: 'Thử lại' is offered after a failed
 * registration, but not after a cancelled one.
 */
const setUpFailed = {
  title: '{{key}} chưa được bật thành công',
  message: 'Chúng tôi không thể thiết lập {{key}} cho bạn do lỗi nhận dạng, vui lòng thử lại hoặc bật sau.',
};

/** The Vietnamese texts of Vietnam. */
export const vnVi: TextTable = {
  'shared-modules': {
    failure: {
      message: 'Rất tiếc, không thể tải nội dung này.',
      'page-title': 'Không thể mở trang này',
      'page-message': 'Vui lòng kiểm tra kết nối và thử lại.',
      retry: 'Thử lại',
      back: 'Quay lại',
    },
    error: { common: { GENERAL_EXCEPTION: 'Chúng tôi không thể xử lý yêu cầu của bạn.' } },
    'multi-factor-form': {
      title: 'Xác minh',
      description: 'Vui lòng nhập mã đã gửi đến số điện thoại di động của bạn',
      resend: { action: 'Gửi lại', countdown: 'Gửi lại mã ({{countdown}} giây)' },
      error: {
        GENERAL_EXCEPTION:
          'Chúng tôi không thể xử lý yêu cầu của bạn. Để biết thêm thông tin, vui lòng gọi đường dây nóng dịch vụ khách hàng +971 600 555 0100.',
      },
      'error-modal': { action: { ok: 'OK' } },
    },
    'useful-link-drawer': {
      title: { none: '', about: 'Trợ giúp & Giới thiệu', faq: 'Câu hỏi thường gặp' },
      'about-drawer': {
        about: { 'app-version': 'Phiên bản ứng dụng' },
        'module-versions': { title: 'Phiên bản các mô-đun đã cài đặt' },
        'visit-us': { title: 'Ghé thăm chúng tôi', branch: { title: 'Địa điểm ATM & chi nhánh' } },
        'important-information': {
          title: 'Thông tin quan trọng',
          tnc: { title: 'Điều khoản và điều kiện' },
          'privacy-notice': { title: 'Thông báo về quyền riêng tư' },
        },
        'need-help': {
          title: 'Cần trợ giúp?',
          'contact-us': {
            title: 'Liên hệ với chúng tôi',
            description: 'Gọi đường dây nóng ngân hàng qua điện thoại để được hỗ trợ ngay',
            local: 'Ngân hàng qua điện thoại',
            oversea: 'Gọi từ nước ngoài',
            'oversea-number': `Vui lòng tham khảo <a href="${publicWeb}/vn/phone-banking">tại đây</a>`,
          },
          faq: { title: 'Câu hỏi thường gặp', description: 'Tự tìm câu trả lời cho các câu hỏi thường gặp.' },
        },
      },
      'faq-drawer': {
        'contact-us': {
          title: 'Số điện thoại ngân hàng',
          description: 'Gọi đường dây nóng ngân hàng qua điện thoại để được hỗ trợ ngay',
        },
        tnc: { title: 'Điều khoản và điều kiện' },
      },
      copyright: {
        icon: '©',
        owner: 'Ngân hàng Kestrova',
        'right-reserved': 'Mọi quyền được bảo lưu.',
      },
    },
    'common-sso': {
      'generic-error': { title: requestFailed.title, content: requestFailed.message, ok: 'OK' },
    },
    biometric: {
      'localized-reason': 'Đăng nhập bằng sinh trắc học',
      'localized-cancel': 'Hủy',
      'pdf-tnc-title': 'Điều khoản & Điều kiện',
      'pdf-tnc-agree': 'Tôi đồng ý',
      'pdf-tnc-reject': 'Từ chối',
      key: {
        face: 'Face ID',
        touch: 'Touch ID',
        biometric: 'Sinh trắc học',
        unsupported: 'Không được hỗ trợ',
      },
      'authorize-dialog': {
        title: 'Vui lòng cho phép',
        subtitle: {
          face: 'Xin lưu ý rằng mọi dữ liệu Face ID/ Touch ID đã đăng ký trên thiết bị này đều có thể đăng nhập ứng dụng DE Dazuvi.',
          touch:
            'Xin lưu ý rằng mọi dữ liệu Face ID/ Touch ID đã đăng ký trên thiết bị này đều có thể đăng nhập ứng dụng DE Dazuvi.',
          biometric:
            'Xin lưu ý rằng mọi dữ liệu sinh trắc học đã đăng ký trên thiết bị này đều có thể đăng nhập ứng dụng DE Dazuvi.',
        },
        action: { enable: 'Bật', cancel: 'Hủy' },
      },
      error: {
        unavailable: {
          title: '{{key}} đã bị tắt / không khả dụng',
          message:
            'Chúng tôi không thể thiết lập {{key}} cho bạn vì tính năng này đã bị tắt trong phần cài đặt hoặc không khả dụng trên thiết bị.\n\nVui lòng kiểm tra phần cài đặt nếu bạn muốn bật.',
          action: { 'enable-later': 'Bật sau', settings: 'Đi đến Cài đặt' },
        },
        'not-enroll': {
          title: 'Rất tiếc',
          message: 'Vui lòng bật xác thực sinh trắc học trong phần cài đặt của thiết bị.',
          action: { ok: 'OK' },
        },
        'enrollment-change': {
          title: '{{key}} đã bị tắt / không khả dụng',
          message: 'Thông tin trên thiết bị của bạn đã thay đổi nên {{key}} đã bị tắt.',
          action: { ok: 'OK' },
        },
        'identify-fail': {
          title: 'Rất tiếc',
          message:
            'Xác minh {{key}} của bạn không thành công quá nhiều lần. Vui lòng thử lại hoặc đăng nhập bằng đúng mật mã.',
          action: { retry: 'Thử lại', ok: 'OK' },
        },
        lock: {
          title: 'Rất tiếc',
          message: 'Quá nhiều lần thử {{key}}. Vui lòng thử lại sau hoặc đăng nhập bằng đúng mật mã.',
          action: { retry: 'Thử lại', ok: 'OK' },
        },
        'register-fail': { ...setUpFailed, action: { 'enable-later': 'Bật sau', 'try-again': 'Thử lại' } },
        cancel: { ...setUpFailed, action: { 'enable-later': 'Bật sau' } },
        network: { ...requestFailed, action: { ok: 'OK' } },
        'general-exception': { ...requestFailed, action: { ok: 'OK' } },
      },
    },
    'system-info': {
      'force-upgrade': {
        'default-title': 'Cần nâng cấp',
        'default-message': 'Đã có phiên bản mới của Kestrova Mobile. Hãy nâng cấp ngay!',
        appStoreUpgrade: 'Nâng cấp ngay',
        playStoreUpgrade: 'Cửa hàng Google Play',
        appGalleryUpgrade: 'Huawei App Gallery',
      },
      maintenance: {
        'default-title': 'Bảo trì theo lịch',
        'default-message':
          'Kính gửi Quý khách, do bảo trì hệ thống, dịch vụ Ngân hàng trực tuyến và ứng dụng DE Dazuvi sẽ tạm ngưng. Chúng tôi sẽ sớm khôi phục dịch vụ. Rất xin lỗi vì sự bất tiện này.',
        close: 'Đóng',
        'offline-pin': 'Tạo mã PIN ngoại tuyến',
      },
      'internet-error-modal': {
        title: 'Không có kết nối internet',
        content: 'Vui lòng đảm bảo bạn đã kết nối internet trước khi sử dụng ứng dụng.',
        action: { ok: 'OK' },
      },
    },
  },
};

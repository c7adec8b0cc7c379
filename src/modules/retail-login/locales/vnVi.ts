import type { TextTable } from '@/modules/shared/locales/TextTable';
import { retailLoginSettings } from '@/services/settings';

/** What is missing here is shown in English: the desktop page's own texts, and the words around a notice. */
export const vnVi: TextTable = {
  error: {
    common: {
      GENERAL_EXCEPTION: `Chúng tôi không thể xử lý yêu cầu của quý khách. Để biết thêm thông tin, vui lòng gọi Tổng đài Dịch vụ Khách hàng theo số ${retailLoginSettings.hotlines.vn}.`,
    },
  },
  pages: {
    labels: {
      back: 'Quay lại',
      help: 'Trợ giúp',
      contact: 'Liên hệ',
      'biometric-login': 'Đăng nhập bằng sinh trắc học',
    },
    'pre-login': {
      login: 'Đăng nhập',
      'login-or-register': 'Đăng nhập hoặc Đăng ký',
      'secondary-navigation-name': 'Mở tài khoản ngân hàng',
      welcome: 'Xin chào',
      'welcome-back': 'Chào mừng trở lại',
      'not-you': 'Không phải bạn?',
      'location-notice': {
        title: 'Dịch vụ định vị',
        description:
          'DE Dazuvi sử dụng vị trí của bạn để tăng cường bảo mật dữ liệu tài khoản và giúp ngăn chặn giao dịch gian lận.',
        action: { reject: 'Từ chối', accept: 'Đồng ý' },
      },
      'privacy-notice': {
        title: 'Chúng tôi đã cập nhật Thông báo Quyền riêng tư về Bảo vệ Dữ liệu Cá nhân',
        description: 'Vui lòng đọc thêm về cách chúng tôi xử lý dữ liệu cá nhân của bạn',
        action: { 'not-now': 'Để sau', 'read-more': { button: 'Đọc thêm' } },
      },
      'language-selector': { language: 'EN', dialog: { title: 'Chọn <br />ngôn ngữ ưu tiên<br />của bạn' } },
    },
    login: {
      'welcome-title': 'Xin chào,',
      'welcome-subtitle': 'Vui lòng đăng nhập.',
      'welcome-back': 'Chào mừng trở lại,',
      'not-you': 'Không phải bạn?',
      username: 'Tên đăng nhập',
      passcode: 'Nhập mã bảo mật',
      forgot: 'Quên?',
      'forgot-passcode': 'Quên mã bảo mật',
      register: 'Chưa có thông tin đăng nhập',
      'offline-pin': 'Tạo mã PIN ngoại tuyến',
      login: 'Đăng nhập',
      'error-modal': { action: { ok: 'Đồng ý', 'try-again': 'Thử lại', forgot: 'Quên mật khẩu' } },
      'biometric-disabled-notice-modal': {
        title: 'Đã phát hiện thay đổi người dùng đăng nhập.',
        content: 'Để tăng cường an toàn, đăng nhập bằng vân tay (Face ID) cho DE Dazuvi đã bị tắt.',
        action: { ok: 'Đồng ý' },
      },
    },
    biometric: {
      entry: {
        title: { biometric: 'Bật xác thực sinh trắc học', face: 'Bật Face ID', touch: 'Bật Touch ID' },
        subtitle: {
          biometric: 'Đăng nhập và giao dịch nhanh hơn bằng sinh trắc học.',
          face: 'Đăng nhập và giao dịch nhanh hơn bằng Face ID.',
          touch: 'Đăng nhập và giao dịch nhanh hơn bằng Touch ID.',
        },
        action: { 'enable-later': 'Bật sau', 'enable-now': 'Bật ngay' },
      },
      'login-title': 'Vui lòng đăng nhập để ',
      'login-face-id-subTitle': 'bật Face ID',
      'login-touch-id-subTitle': 'bật Touch ID',
      'login-biometric-subTitle': 'bật sinh trắc học',
    },
    logout: {
      title: 'Bạn đã đăng xuất',
      subtitle: {
        common: 'Cảm ơn bạn đã sử dụng\nRA Zaziri Vevuzur',
        sessionInvalid: 'Phiên của bạn đã hết hạn. Để tiếp tục, vui lòng đăng nhập lại.',
      },
      login: 'Đăng nhập',
    },
  },
};

const DAY = '{{YYYY}}年{{MM}}月{{DD}}日';

/** Both scripts write dates alike. */
export const chineseDates = {
  am: '上午',
  pm: '下午',
  DATE_TIME_WITH_TIMEZONE: '{{YYYY}}年{{M}}月{{D}}日（{{dddLocal}}）{{HH}}:{{mm}}（{{TZ}}）',
  DDMMYYYYhhmmA: `${DAY}, {{hh}}:{{mm}} {{zhA}}`,
  DDMMYYYY: DAY,
  MMMMDDYYYY: DAY,
};

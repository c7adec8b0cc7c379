/** Each language in its own words, whatever the client reads at the moment. */
export const languageNames = {
  titleEN: 'Choose your\npreferred language',
  traditionalChinese: '繁體中文',
  simplifiedChinese: '简体中文',
  english: 'English',
};

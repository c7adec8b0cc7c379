/**
 * Lines that the system itself writes to the console while it works. Every other line fails the test that
 * caused it, in units and in journeys. A line that only one test expects does not belong here: that test
 * spies on the console itself.
 */
const REPORT_LINES: readonly string[] = [
  // stores telling their instance
  'useConfigStore - instanceId',
  'useLocaleStore - instanceId',
  // configuration and addresses of a module
  'The [',
  'Initialized the <',
  'current exp api base url:',
  'current csl api base url:',
  'current asset api base url:',
  // mock environment
  'Setup Mocks for Mock Environment',
  'Setup mock server',
  'Added mocks for the module',
  'Shutdown Mocks for Non-Mock Environment',
  'Mock Server',
  'Mock server:',
  '[mock]',
  // the native bridge is absent in a desktop browser
  '[SDK Error]',
  'Failed to get device UUID',
  'Error in reportLog:',
  // a check at the start that fails without a back end, and that nobody waits for
  '===SystemPreferences query failed=====',
  // the mock environment shows the landing pages also without a log-in, which brings the chat's token
  '[relvo] Moxtra token is missing',
  // code that is asked for again when it is needed
  'Not fetched ahead:',
  // logs for support
  '%c [RELVO-',
  '【reportLog】',
  '[REST API Successful]:',
  '[REST API Error]:',
  '[/updateNotification] response:',
  // a request of the activities that lacks its account or its dates
  'Request EStatements History not initiated',
  'Request EAdvice History not initiated',
  'Request Interimstatement Status not initiated',
  // navigation
  'goto:',
  'Webview modal closed',
  'Failed to invoke native modal',
  'Social share res:',
  '===tavn, navigateMessageHandler',
  'Module ',
  'Convert Universal Link:',
  'module under maintenance, route path:',
  'state.currentIndex',
  'Check Maintenance with server date:',
  // analytics
  'PII_Utils init',
  '========== cordova check',
  '========== inapp event fired',
  // device profiling
  'detect pageId:',
  'Profiling started for page:',
  // the profiling service's script is missing, as in the mock environment
  'tmx profile failed due to web SDK not configed.',
  'Config and Profile tmx session ID Error',
  'Profile tmx session ID Error',
];

export function isReportLine(line: string): boolean {
  return REPORT_LINES.some((start) => line.startsWith(start));
}

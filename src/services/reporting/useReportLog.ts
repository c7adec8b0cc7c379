import { useCallback } from 'react';
import { LogLevel } from '@/services/bridge/records';
import { useLoggerServiceSdk } from '@/services/bridge/useLoggerServiceSdk';
import { useConfig } from '@/services/configuration/useConfig';
import { describeFailure } from '@/services/logging/describeFailure';
import { safeStringify } from '@/services/logging/safeStringify';

/** Reports a module's noteworthy events to the phone app's logs, when its configuration asks for it. */
export function useReportLog(moduleName: string, tag = `zv-${moduleName}`) {
  const { isConfigEnabled } = useConfig();
  const logger = useLoggerServiceSdk();

  const reportLog = useCallback(
    (message: string, data?: unknown, logLevel: LogLevel = LogLevel.INFO): void => {
      if (!isConfigEnabled(moduleName, 'enableLogReport')) return;
      try {
        const details = safeStringify(data);
        const line = details ? `${message} : ${details}` : message;
        console.log(`【reportLog】${line}`);
        Promise.resolve(logger.log({ message: line, tag, logLevel })).catch((error) =>
          console.error('Failed to log message:', describeFailure(error)),
        );
      } catch (error) {
        console.error('Error in reportLog:', describeFailure(error));
      }
    },
    [moduleName, tag, isConfigEnabled, logger],
  );
  return { reportLog };
}

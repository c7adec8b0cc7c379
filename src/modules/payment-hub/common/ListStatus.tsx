import { type ReactNode, use } from 'react';
import { ErrorInfo } from '@/modules/activities/common/ErrorInfo';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import type { RequestState } from '../stores/requestState';
import { ListSkeleton } from './ListSkeleton';
import { RetryContext } from './RetryContext';

interface ListStatusProps extends RequestState {
  errorSource: 'Manage' | 'PaymentMyPayees' | 'PaymentHistory';
  skeleton?: ReactNode;
  /** Given when there are no rows. */
  emptyMsg?: string;
  children: ReactNode;
}

/** A list, or what stands in its place while it loads, has failed or is empty. */
export function ListStatus({
  isLoading,
  isError,
  errorMsg,
  errorSource,
  skeleton = <ListSkeleton />,
  emptyMsg,
  children,
}: ListStatusProps) {
  const retry = use(RetryContext);
  if (isLoading) return skeleton;
  if (isError) {
    return (
      <ErrorInfo
        errorMsg={errorMsg}
        errorSource={errorSource}
        commonErrorKey="pages.common.commonErrorMsg"
        onRetry={retry}
      />
    );
  }
  return emptyMsg ? <EmptyView description={emptyMsg} /> : children;
}

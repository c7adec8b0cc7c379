import type { ReactNode } from 'react';
import { ErrorInfo } from '@/modules/activities/common/ErrorInfo';
import { EmptyView } from '@/modules/shared/frame/EmptyView';
import type { RequestState } from '../stores/requestState';
import { ListSkeleton } from './ListSkeleton';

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
  if (isLoading) return skeleton;
  if (isError) {
    return (
      <ErrorInfo errorMsg={errorMsg} errorSource={errorSource} commonErrorKey="pages.common.commonErrorMsg" />
    );
  }
  return emptyMsg ? <EmptyView description={emptyMsg} /> : children;
}

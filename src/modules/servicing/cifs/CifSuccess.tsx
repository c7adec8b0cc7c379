import { Navigate, useParams } from 'react-router';
import { SuccessResult } from '../common/SuccessResult';
import type { SuccessResultType } from '../common/SuccessResultType';
import { SERVICING_HOME } from '../paths';
import { isCifName } from './cifRows';

/** The success page of a changed CIF, which its address names. */
export function CifSuccess({ type }: { type: SuccessResultType }) {
  const { cifId = '' } = useParams();
  return isCifName(cifId) ? (
    <SuccessResult type={type} redirectTo="/manage-cif" />
  ) : (
    <Navigate to={`${SERVICING_HOME}/manage-cif`} replace />
  );
}

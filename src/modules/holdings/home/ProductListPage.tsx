import { NotOpenYet } from '../common/NotOpenYet';

export function ProductListPage() {
  return <NotOpenYet />;
}

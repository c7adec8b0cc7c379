import { useDxaMutation } from '@/services/private-bank/useDxaMutation';
import { DXA_API_PATHS, type UserRatingRequest } from '../api';

/** Sends the rating that the client gives after the log-out. A failure shows only as the rejected promise. */
export function useDxaRatingCall() {
  const { mutateAsync, isLoading } = useDxaMutation<unknown, UserRatingRequest>({
    endpoint: DXA_API_PATHS.RATING,
  });
  return { executeRating: mutateAsync, ratingLoading: isLoading };
}

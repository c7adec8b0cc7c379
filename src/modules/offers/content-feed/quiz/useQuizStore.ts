import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { safeLocalStorage } from '@/services/browserStorage';
import type { AnswerId } from '../../core/contentFeedRecords';

/** The chosen answers by the index of their question. */
export type QuizRecord = Readonly<Record<string, AnswerId>>;

interface QuizStoreState {
  quizProgress: Readonly<Record<string, QuizRecord>>;
  saveAnswer: (quizId: string, index: number, answerId: AnswerId) => void;
  clearQuiz: (quizId: string) => void;
}

/** Kept in local storage, for whoever uses the device and also after his log-out, so that a quiz left half-way goes on. */
export const useQuizStore = create<QuizStoreState>()(
  persist(
    (set) => ({
      quizProgress: {},
      saveAnswer: (quizId, index, answerId) =>
        set(({ quizProgress }) => ({
          quizProgress: { ...quizProgress, [quizId]: { ...quizProgress[quizId], [index]: answerId } },
        })),
      clearQuiz: (quizId) => set(({ quizProgress }) => ({ quizProgress: { ...quizProgress, [quizId]: {} } })),
    }),
    {
      name: 'quiz-data-store',
      storage: createJSONStorage(() => safeLocalStorage),
      partialize: ({ quizProgress }) => ({ quizProgress }),
    },
  ),
);

export const getProgress = (quizId: string) => useQuizStore.getState().quizProgress[quizId];

/*
 * Holds the chosen quiz answers as one array. setAnswer replaces the whole array, so a caller that
 * adds an answer passes the former ones too; resetStep empties it again.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

type QuizState = { answer: string[] };

export const setAnswer = createAction('@quiz/SELECT_ANSWER', (answer: string[]) => ({ payload: { answer } }));
export const resetStep = createAction('@quiz/RESET_ANSWER');

const initialState: QuizState = { answer: [] };

export const quizReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setAnswer, (state, { payload }) => {
      state.answer = payload.answer;
    })
    .addCase(resetStep, () => initialState);
});

export const selectQuizAnswers = (state: RootState) => state.quiz.answer;

import { createContext, use } from 'react';
import type { PageProps } from './Page';

type StepFrame = Pick<PageProps, 'bar' | 'progress'>;

/** The bar and the progress line, which every step puts into its own page. */
export const StepFrameContext = createContext<StepFrame>({});

export const useStepFrame = () => use(StepFrameContext);

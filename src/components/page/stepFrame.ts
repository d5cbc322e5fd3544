import { createContext, use } from 'react';
import type { PageProps } from './Page';

type StepFrame = Pick<PageProps, 'bar' | 'progress' | 'hasPatient'>;

/**
 * Page props shared by all steps of a flow, such as the top bar and the progress. Each step passes them
 * to its own page.
 */
export const StepFrameContext = createContext<StepFrame>({});

export const useStepFrame = () => use(StepFrameContext);

import { createContext, use } from 'react';
import type { PageProps } from './Page';

type StepFrame = Pick<PageProps, 'bar' | 'progress' | 'hasPatient'>;

/** What all steps have in common, such as the bar and the progress line. Each puts it into its own page. */
export const StepFrameContext = createContext<StepFrame>({});

export const useStepFrame = () => use(StepFrameContext);

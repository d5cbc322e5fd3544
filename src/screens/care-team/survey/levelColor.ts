import type { ThemeColors } from '@/core/theme';
import type { Level } from './answers';

export const levelColor = ({ danger, warning, success }: ThemeColors, level: Level) =>
  ({ 1: danger, 2: warning, 3: success })[level][300];

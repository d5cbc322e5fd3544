/** The colours of the brand "orquilo", which replace those of the base theme. */
export const brandColors = {
  primary: { 100: '#DDD7EE', 200: '#D596FF', 300: '#A04FC9', 400: '#7C23A8', 500: '#4A245C' },
  secondary: { 100: '#EEEBFF', 200: '#CDC5FF', 300: '#1900AF', 400: '#13007D', 500: '#0A0A32' },
} as const;

/** The default colours of the package's own components. */
export const colors = {
  primary: {
    500: '#0A0A32',
    400: '#13007D',
    300: '#1900AF',
    200: '#CDC5FF',
    100: '#EEEBFF',
    Opacity1: '#1900AF',
  },
  secondary: { 500: '#4F1F22', 400: '#803237', 300: '#FF646E', 200: '#FFB0B5', 100: '#FFEBEC' },
  neutral: { 500: '#27272E', 400: '#42424F', 300: '#555567', 200: '#9292A9', 100: '#E6E6F0' },
  success: { 500: '#055200', 400: '#076600', 300: '#098500', 200: '#CBFFC8', 100: '#ECFFEB' },
  danger: { 500: '#3D0201', 400: '#9E0500', 300: '#BD0700', 200: '#FFCAC9', 100: '#FFE6E5' },
  warning: { 500: '#3D3300', 400: '#695700', 300: '#BD9C00', 200: '#FFF5C5', 100: '#FFFAE4' },
  info: { 500: '#00343B', 400: '#005A66', 300: '#00CDE6', 200: '#C3FFFF', 100: '#E3FCFF' },
  white: '#FFFFFF',
  placeholder: '#9292A9',
  borderColor: '#9292A9',
  backgroundWhite: '#FFFFFF',
  backgroundMain: '#FAFAFC',
  backgroundSecondary: '#FAFAFC',
  backgroundDisabled: '#E6E6F0',
  fontDisabled: '#9292A9',
};

export type Palette = typeof colors;

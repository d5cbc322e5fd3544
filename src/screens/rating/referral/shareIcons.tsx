import Svg, { Circle, Path } from 'react-native-svg';

// The icons keep the services' own colours, so that patients recognise them.

export const Facebook = () => (
  <Svg width={30} height={30} viewBox="0 0 30 30">
    <Circle cx={15} cy={15} r={15} fill="#1877F2" />
    <Path
      d="M16.6 25v-8.8h3l.5-3.5h-3.5v-2.2c0-1 .4-1.8 1.9-1.8h1.7V5.6c-3.9-.6-7.2.2-7.2 4.5v2.6H10v3.5h3V25z"
      fill="#fff"
    />
  </Svg>
);

export const WhatsApp = () => (
  <Svg width={30} height={30} viewBox="0 0 30 30">
    <Circle cx={15} cy={15} r={15} fill="#1FAF54" />
    <Path
      d="M6.5 23.5l1.3-4.6a8.4 8.4 0 1 1 3.3 3.3z"
      fill="none"
      stroke="#fff"
      strokeWidth={1.8}
      strokeLinejoin="round"
    />
    <Path
      d="M11.7 10.5c-1.5 1.5.2 4.3 1.8 5.9 1.7 1.6 4.3 3 5.7 1.6.6-.6.5-1.3.1-1.6l-1.6-.9c-.9-.4-1.1.8-1.7.7-1.3-.4-2.6-1.6-3-2.9-.1-.5 1-.8.7-1.6l-.8-1.6c-.3-.4-.8-.1-1.2.4z"
      fill="#fff"
    />
  </Svg>
);

import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';

/** A letter with a key on it, in an open envelope. */
export const MailDrawing = (props: DrawingProps) => (
  <Canvas size={[240, 200]} given={props}>
    {(tints) => (
      <>
        <Path
          d="M37 62C52 20 104 2 148 13c44 11 78 46 72 92s-44 74-94 75C72 181 17 152 22 108c1-17 9-30 15-46z"
          fill={tints.primary100}
        />
        <Ellipse cx={120} cy={184} rx={74} ry={7} fill={tints.primary200} opacity={0.35} />

        <Path d="M54 92l66-46 66 46v12H54z" fill={tints.primary400} />
        <Rect x={70} y={38} width={100} height={104} rx={8} fill="#fff" />
        <G strokeLinecap="round" strokeWidth={5} stroke={tints.primary200}>
          <Path d="M86 110h68M92 122h56" opacity={0.6} />
        </G>
        <Circle cx={120} cy={73} r={24} fill={tints.secondary100} />
        <G
          stroke={tints.secondary300}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        >
          <Circle cx={111} cy={73} r={7} />
          <Path d="M118 73h16v7M127 73v5" />
        </G>

        <Path
          d="M54 92l52 40a24 24 0 0 0 28 0l52-40v74a12 12 0 0 1-12 12H66a12 12 0 0 1-12-12z"
          fill={tints.primary300}
        />
        <Path
          d="M58 174l46-43M182 174l-46-43"
          stroke={tints.primary400}
          strokeWidth={3}
          strokeLinecap="round"
          fill="none"
        />

        <Circle cx={34} cy={52} r={6} fill={tints.secondary300} />
        <Circle cx={212} cy={66} r={4} fill={tints.primary300} />
        <Path d="M196 30v12M190 36h12" stroke={tints.secondary200} strokeWidth={4} strokeLinecap="round" />
      </>
    )}
  </Canvas>
);

import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A bookshop that is shut for a while, with a ladder at its wall. */
export const MaintenancePicture = () => (
  <Svg width={201} height={200} viewBox="0 0 201 200" fill="none">
    <G stroke="#8a949b" strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M6 182h189M30 78v104M158 78v104" />
      <Path d="M38 42h112l14 32H24z" fill="#f3f4f5" />
      <Path d="M56.7 42 47.3 74M75.3 42l-4.7 32M94 42v32M112.7 42l4.7 32M131.3 42l9.4 32" />
      <Path
        d="M24 74a11.65 11.65 0 0 0 23.3 0 11.65 11.65 0 0 0 23.3 0 11.65 11.65 0 0 0 23.4 0 11.65 11.65 0 0 0 23.4 0 11.65 11.65 0 0 0 23.3 0 11.65 11.65 0 0 0 23.3 0"
        fill="#ffffff"
      />
      <Rect x={42} y={100} width={60} height={52} rx={2} />
      <Path d="M38 158h68M48 152v-28h8v28M56 152v-34h9v34M65 152v-24h7v24m4.5-.3 6.6-27.2 7.8 1.9-6.2 25.6M58.5 125h4" />
      <Path d="M114 182v-78a4 4 0 0 1 4-4h24a4 4 0 0 1 4 4v78" />
      <Circle cx={140} cy={146} r={1.5} />
      <Path d="m130 108-9 9h18z" />
      <Rect x={118} y={117} width={24} height={14} rx={2} fill="#f3f4f5" />
      <Path d="M122.5 122h15M125 126.5h10" />
      <Path d="M166 182 176 62M184 182l8-119M174.8 78l16-.1M173.2 98l16.3-.1M171.5 118l16.7-.1M169.8 138l17-.1M168.2 158l17.3-.1" />
    </G>
  </Svg>
);

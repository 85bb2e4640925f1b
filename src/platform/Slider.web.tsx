import type { SliderProps } from './Slider';

/** The browser's own slider, which also takes the arrow keys. */
export const Slider = ({ value, maximum, onChange, label, color, testID }: SliderProps) => (
  <input
    aria-label={label}
    data-testid={testID}
    max={maximum}
    min={0}
    onChange={({ target }) => onChange(Number(target.value))}
    step={1}
    style={{ width: '100%', height: 40, margin: 0, accentColor: color }}
    type="range"
    value={value}
  />
);

import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** A turning wheel in the quiet grey of iOS, on every system. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator {...props} color={props.color ?? '#999999'} />;
}

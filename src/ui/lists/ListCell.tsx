import { View } from 'react-native';

/** What an endless list draws its rows in: `CellRendererComponent={ListCell}`. */
export const ListCell = View;

/*
 * Keeps the typed text to itself and hands it on, trimmed, when the keyboard's search key is
 * pressed. A text of nothing but spaces starts no search.
 */
import { useState } from 'react';
import { TextField } from '#/ui/fields/TextField';

/** Where the customer says around what to look for stores. */
export function StoreSearchField({ onSearch }: { onSearch: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <TextField
      autoCorrect={false}
      label="City, State, Zip or Store Name"
      onChange={setText}
      onSubmitEditing={() => text.trim() && onSearch(text.trim())}
      returnKeyType="search"
      testID="selectStore_searchField"
      value={text}
    />
  );
}

/*
 * Holds the one visible toast in state and gives screens a handle to change it. A call goes from
 * the context's handle through the provider's ref to the host, which renders the toast inside
 * `SlidingToast`. A new toast replaces the old one; nothing queues.
 */
import {
  createContext,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { useRoomForBars } from './bars';
import { SlidingToast } from './SlidingToast';
import { toastRenderers } from './ToastPopup';
import { TOAST_DURATION_MS, type ToastHandle, type ToastShowOptions, ToastTypes } from './toasts';

type ShownToast = ToastShowOptions & { id: string; message: ReactNode };

/**
 * Compares ids so that a late `onGone` can't remove a successor: if toast-1 reports while toast-2
 * shows, toast-2 stays.
 */
const without = (id: string) => (toast: ShownToast | null) => (toast?.id === id ? null : toast);

/**
 * Shared by all hosts. The id is also the toast's `key`, so each toast mounts anew with its own
 * clock and position.
 */
let lastId = 0;
function createId() {
  lastId += 1;
  return `toast-${lastId}`;
}

/** Lies over its parent and shows one toast at a time, above the keyboard. */
export function ToastHost({ ref }: { ref: Ref<ToastHandle> }) {
  const [toast, setToast] = useState<ShownToast | null>(null);
  const room = useRoomForBars(toast?.id);

  useImperativeHandle(
    ref,
    () => ({
      show(message, options) {
        const id = createId();
        setToast({ ...options, id, message });
        return id;
      },
      hide: (id) => setToast(without(id)),
      hideAll: () => setToast(null),
    }),
    [],
  );

  // Stays below the hooks, which have to run on every render.
  if (!toast) return null;
  const Renderer = toastRenderers[toast.type ?? ToastTypes.NoAction];
  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.layer}>
      <SlidingToast
        duration={toast.duration ?? TOAST_DURATION_MS}
        hasButton={Boolean(toast.data?.label)}
        key={toast.id}
        offset={Math.max(toast.offset ?? 0, room)}
        onGone={() => setToast(without(toast.id))}
        swipeEnabled={toast.swipeEnabled ?? true}
      >
        <Renderer data={toast.data ?? {}} message={toast.message} />
      </SlidingToast>
    </KeyboardAvoidingView>
  );
}

const ToastContext = createContext<ToastHandle | null>(null);

/** Shows the toasts of all screens below it. */
export function ToastProvider({ children }: PropsWithChildren) {
  const host = useRef<ToastHandle>(null);
  // Kept in state so that its identity never changes: a new handle would rerun the effect in
  // `usePageToast`, whose cleanup hides the toast. The ref is read at call time; while no host is
  // mounted, `show` gives an empty id.
  const [handle] = useState<ToastHandle>(() => ({
    show: (message, options) => host.current?.show(message, options) ?? '',
    hide: (id) => host.current?.hide(id),
    hideAll: () => host.current?.hideAll(),
  }));
  return (
    <ToastContext value={handle}>
      {children}
      <ToastHost ref={host} />
    </ToastContext>
  );
}

/** The handle that `showToast` takes; it stays the same as long as the app runs. */
export function useToast() {
  return useContext(ToastContext);
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', alignItems: 'center' },
});

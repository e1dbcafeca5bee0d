import { createContext, useContext, useSyncExternalStore } from 'react';
import { createListeners } from '#/platform/listeners';
import type { ModalName } from './modalNames';

export type OpenModal = {
  id: number;
  name: ModalName;
  params?: object;
};

let openModals: readonly OpenModal[] = [];
let lastId = 0;
const listeners = createListeners<[]>();

const change = (next: readonly OpenModal[]) => {
  if (next.length === 0 && openModals.length === 0) return;
  openModals = next;
  listeners.call();
};

/** The open modals from bottom to top, for the provider that draws them. */
export const modalStackState = {
  get: () => openModals,
  subscribe: listeners.add,
  close: (closed: OpenModal | undefined) => {
    if (closed) change(openModals.filter((modal) => modal !== closed));
  },
};

const openModal = (name: ModalName, params?: object): void => {
  lastId += 1;
  change([...openModals, { id: lastId, name, params }]);
};
const closeModal = (): void => change(openModals.slice(0, -1));
const closeAllModals = (): void => change([]);
const getCurrentModal = (): ModalName | undefined => openModals.at(-1)?.name;

/** Opens and closes the named modals from anywhere. */
export const modalApi = { openModal, closeModal, closeAllModals, getCurrentModal };

export const useModalApi = () => {
  const currentModal = useSyncExternalStore(
    modalStackState.subscribe,
    getCurrentModal,
    getCurrentModal,
  );
  return { ...modalApi, currentModal };
};

/** The open modal that a component stands in. */
export const CurrentModalContext = createContext<OpenModal | undefined>(undefined);

/** Gives a close for frames, which have no handle: it takes their own modal, whatever lies above. */
export const useCloseOwnModal = (): (() => void) => {
  const modal = useContext(CurrentModalContext);
  return () => (modal ? modalStackState.close(modal) : closeModal());
};

/** What a modal's component is given as its `modal` property. */
export type ModalHandle<Params extends object = Record<string, unknown>> = {
  params: Params | undefined;
  getParam<Name extends keyof Params>(name: Name): Params[Name] | undefined;
  getParam<Name extends keyof Params>(
    name: Name,
    fallback: NonNullable<Params[Name]>,
  ): NonNullable<Params[Name]>;
  /** Closes this modal, whatever lies above it, or, given a name, the topmost modal of that name. */
  closeModal(name?: ModalName): void;
  closeAllModals(): void;
};

export type ModalProps<Params extends object = Record<string, unknown>> = {
  modal: ModalHandle<Params>;
};

export const createModalHandle = (modal: OpenModal): ModalHandle =>
  ({
    params: modal.params,
    getParam: (name: string, fallback?: unknown) =>
      (modal.params as Record<string, unknown> | undefined)?.[name] ?? fallback,
    closeModal: (name?: ModalName) =>
      modalStackState.close(
        name ? openModals.findLast((candidate) => candidate.name === name) : modal,
      ),
    closeAllModals,
  }) as ModalHandle;

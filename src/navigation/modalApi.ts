import { createContext, type JSXElementConstructor, useContext, useSyncExternalStore } from 'react';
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

/** The component of each modal. The app adds them: this room knows nothing of those above it. */
// biome-ignore lint/suspicious/noEmptyInterface: the app fills it
// biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be added to
export interface ModalsByName {}

type ParamsOfModal<Modal> =
  Modal extends JSXElementConstructor<infer Props>
    ? Props extends ModalProps<infer Params>
      ? Partial<Params> extends Params
        ? [params?: Params]
        : [params: Params]
      : []
    : never;

/** What `openModal` takes after the name: what the modal's component reads. */
export type ModalParams<Name extends ModalName> = ParamsOfModal<
  Name extends keyof ModalsByName ? ModalsByName[Name] : never
>;

const openModal = <Name extends ModalName>(name: Name, ...[params]: ModalParams<Name>): void => {
  lastId += 1;
  change([...openModals, { id: lastId, name, params: params as object | undefined }]);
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
export type ModalHandle<Params extends object = Record<string, undefined>> = {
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

export type ModalProps<Params extends object = Record<string, undefined>> = {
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

import { isRecord } from '@tavrel/utils/records';

/** Some members of a record, in their order. */
type MembersPiece = {
  members: (readonly [key: string, value: unknown])[];
};

/** What the storage's entries keep: a whole slice, one of its fields, or members of a field. */
export type Pieces = Map<string, unknown>;

const MANY_MEMBERS = 64;
const MEMBERS_IN_A_PIECE = 100;
const NO_MEMBERS = Object.freeze({});

const isMembersPiece = (piece: unknown): piece is MembersPiece =>
  isRecord(piece) && Array.isArray(piece.members);

export const isSamePiece = (a: unknown, b: unknown): boolean => {
  if (!isMembersPiece(a) || !isMembersPiece(b)) return a === b;
  return (
    a.members.length === b.members.length &&
    a.members.every(([key, value], index) => {
      const [otherKey, otherValue] = b.members[index]!;
      return key === otherKey && value === otherValue;
    })
  );
};

/**
 * Cuts a slice whose fields are records, so that a change of one member needn't write them all.
 * New members go to the end of a record, and so into its last piece.
 */
export const cutIntoPieces = (name: string, slice: object): Pieces => {
  const pieces: Pieces = new Map();
  for (const [field, value] of Object.entries(slice)) {
    const members = isRecord(value) ? Object.entries(value) : [];
    pieces.set(`${name}/${field}`, isRecord(value) ? NO_MEMBERS : value);
    const size = members.length > MANY_MEMBERS ? MEMBERS_IN_A_PIECE : 1;
    for (let start = 0; start < members.length; start += size) {
      const piece: MembersPiece = { members: members.slice(start, start + size) };
      pieces.set(`${name}/${field}/${start / size}`, piece);
    }
  }
  return pieces;
};

/** The slices that whole entries and pieces make up. */
export const joinPieces = (pieces: Pieces): Record<string, unknown> => {
  const slices: Record<string, unknown> = {};
  const paths = [...pieces].map(([path, value]) => ({ path: path.split('/'), value }));
  paths.sort((a, b) => a.path.length - b.path.length || Number(a.path[2]) - Number(b.path[2]) || 0);
  for (const { path, value } of paths) {
    const [name, field, position] = path as [string, string?, string?];
    if (field === undefined) {
      slices[name] = value;
      continue;
    }
    slices[name] ??= {};
    const slice = slices[name] as Record<string, unknown>;
    if (position === undefined) slice[field] = value;
    else Object.assign(slice[field]!, Object.fromEntries((value as MembersPiece).members));
  }
  return slices;
};

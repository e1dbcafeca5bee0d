import { getRandomValues, randomUUID } from 'expo-crypto';

// Phones have no `crypto` of their own, and libraries ask for it.
const scope = globalThis as { crypto?: Partial<Crypto> };
scope.crypto ??= {};
scope.crypto.getRandomValues ??= getRandomValues as Crypto['getRandomValues'];
scope.crypto.randomUUID ??= randomUUID as Crypto['randomUUID'];

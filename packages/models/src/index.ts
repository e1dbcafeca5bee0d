// New modules are listed in Models.ts or Args.ts; both are open here flat and as namespaces.

export * from './Args';
export * as Args from './Args';
export * from './apps';
export * from './constants';
export * from './json';
export * from './Models';
export * as Models from './Models';
export * from './path';
export * as REST from './path';
export * from './typeValidation';

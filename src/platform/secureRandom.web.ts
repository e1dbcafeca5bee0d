// Browsers have `crypto.getRandomValues` everywhere.
export {};

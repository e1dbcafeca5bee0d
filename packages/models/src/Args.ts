// Everything the `Args` namespace holds: arguments and results of service calls.
export {};

/**
 * The empty export marks it as a module that offers nothing.
 */
export {};

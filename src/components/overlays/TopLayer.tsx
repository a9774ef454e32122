/** What stands last lies above the rest. */
export { Fragment as TopLayer } from 'react';

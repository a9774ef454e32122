export * from './booking';
export * from './routes';
export * from './shop';
// `photos` follows as soon as an iPhone's sheets close before its photos open.

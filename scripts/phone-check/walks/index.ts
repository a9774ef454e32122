export * from './accounts';
export * from './booking';
export * from './photos';
export * from './records';
export * from './routes';
export * from './shop';
export * from './call';

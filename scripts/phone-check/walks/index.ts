export * from './accounts';
export * from './booking';
export * from './call';
export * from './messages';
export * from './photos';
export * from './records';
export * from './routes';
export * from './shop';

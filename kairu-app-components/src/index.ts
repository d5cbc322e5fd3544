export * from './components';
export { setTheme } from './tokens';

export { default } from './frames';

export { NewIndicator } from '@tavrel/ui-kit/src/NewIndicator';

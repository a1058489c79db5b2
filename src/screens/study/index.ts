export { default as StrategiesDetailsScreen } from './strategies/StrategiesDetailsScreen';
export { default as StrategiesScreen } from './strategies/StrategiesScreen';

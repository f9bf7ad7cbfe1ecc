import { step } from './support/run';

step('The iOS and Android bundles', 'expo export --platform ios --platform android --output-dir dist/phones');

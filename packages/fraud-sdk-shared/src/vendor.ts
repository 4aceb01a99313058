import { NativeModules } from 'react-native';
import type { FraudVendor } from './fraudVendor';
import { localVendor } from './localVendor';

export const vendor: FraudVendor = NativeModules.SardineModule ?? localVendor;

export {
  brand,
  isDevice,
  manufacturer,
  modelName,
  osName,
  osVersion,
  platformApiLevel,
  totalMemory,
} from 'expo-device';

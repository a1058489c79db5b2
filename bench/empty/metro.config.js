import { join } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';

const config = getDefaultConfig(import.meta.dirname);
config.watchFolders = [join(import.meta.dirname, '../..')]; // the packages lie there

export default config;

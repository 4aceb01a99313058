import './startup/arrayMethods';
import './startup/chunkLoader';
import './startup/testRun';
import './startup/monitoring';
import './startup/splashScreen';
import './startup/fonts';
import './startup/services';
import './startup/modules';
import './startup/flags';
import './startup/request';
import './startup/content';
import { registerRootComponent } from 'expo';
import { AppWrapper } from './root';

registerRootComponent(AppWrapper);

export default AppWrapper;

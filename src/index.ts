import './shell/startup/arrayMethods';
import './shell/startup/chunkLoader';
import './shell/startup/withoutEvaluation';
import './shell/startup/testRun';
import './shell/startup/monitoring';
import './shell/startup/splashScreen';
import './shell/startup/fonts';
import './shell/startup/services';
import './shell/startup/modules';
import './shell/startup/flags';
import './shell/startup/request';
import './shell/startup/content';
import './shell/startup/state';
import { registerRootComponent } from 'expo';
import { AppWrapper } from './shell/root/AppWrapper';

registerRootComponent(AppWrapper);

export default AppWrapper;

import './startup/monitoring';
import './startup/splashScreen';
import './startup/services';
import './startup/modules';
import './startup/request';
import { registerRootComponent } from 'expo';
import { AppWrapper } from './root';

registerRootComponent(AppWrapper);

export default AppWrapper;

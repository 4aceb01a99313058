import { registerRootComponent } from 'expo';
import { AppWrapper } from './root';

registerRootComponent(AppWrapper);

export default AppWrapper;

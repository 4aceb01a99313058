import { moduleManager } from '@frontend/app-core';
import { consumerReducers } from './reducers';

moduleManager.defineModule('consumer', () => ({ reducers: consumerReducers }));

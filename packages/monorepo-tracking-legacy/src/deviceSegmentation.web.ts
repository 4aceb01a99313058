import { SEGMENTATION } from './segmentation';

export const deviceSegmentation = {
  channel: SEGMENTATION.Channel.Web,
  device: SEGMENTATION.Device.PC,
};

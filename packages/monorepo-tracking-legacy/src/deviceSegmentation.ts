import { SEGMENTATION } from './segmentation';

export const deviceSegmentation = {
  channel: SEGMENTATION.Channel.Mobile,
  device: SEGMENTATION.Device.Smartphone,
};

/*
 * Maps the route names to the views that draw them.
 */
import { IpoDetailsView } from './IpoDetailsView';
import { IpoPreOrderDetailsView } from './IpoPreOrderDetailsView';

export const screens = {
  IpoDetails: IpoDetailsView,
  IpoPreOrderDetails: IpoPreOrderDetailsView,
};

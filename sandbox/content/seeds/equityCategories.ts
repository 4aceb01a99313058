/*
 * Lists the stock sectors with their texts, gradient and two pictures, all built by one function
 * from four strings.
 */
import { imageAddress } from './images';

/**
 * The sector is also part of the picture names: energy leads to sector-energy and
 * sector-energy-wide. Renaming a sector therefore changes both picture addresses.
 */
const category = (sector: string, title: string, description: string, gradient: string) => ({
  field_consumer_sector_name: sector,
  field_consumer_title: title,
  field_consumer_description: description,
  field_consumer_gradient_type: gradient,
  field_consumer_card_image: { asset: { sanityUrl: imageAddress(`sector-${sector}`) } },
  field_consumer_cover_image: { asset: { sanityUrl: imageAddress(`sector-${sector}-wide`) } },
});

/**
 * Each sector name should occur once, since its pictures depend on nothing else.
 */
export const equityCategories = [
  category('technology', 'Technology', 'Chips, software and the machines they run on', 'A'),
  category('energy', 'Energy', 'From oil fields to wind farms', 'G'),
  category('health', 'Health', 'Medicines, devices and care', 'H'),
  category('finance', 'Finance', 'Banks, insurers and payment networks', 'B'),
  category('consumer', 'Everyday brands', 'What ends up in the shopping basket', 'F'),
  category('transport', 'Transport', 'Ships, cars and everything that moves', 'C'),
];

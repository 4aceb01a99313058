// The same signs as the icons `Vorlan` and `LogoAscendo`, on a square of 24.
export const VORLAN_SIGN = 'M2.5 4.5h5.7l5.2 10.4-2.9 5.7zM15.8 4.5h5.7l-6.3 12.4-2.8-5.7z';
export const ASCENDO_SIGN = 'M12 3.5l10 17h-5l-5-8.7-5 8.7h-5zM12 15.5l2.9 5h-5.8z';

/// <reference types="google.maps" />

type Style = google.maps.MapTypeStyle;

const style = (featureType: string, elementType: string, ...stylers: Style['stylers']): Style => ({
  featureType,
  elementType,
  stylers,
});
const on = { visibility: 'on' };
const off = { visibility: 'off' };

/** Leaves the ground, the roads and the water, and nothing that takes the eye off the marker. */
export const locationMapStyles: Style[] = [
  style('administrative', 'labels.text.fill', { color: '#444444' }),
  style('landscape', 'all', { color: '#f2f2f2' }),
  style('landscape', 'geometry.fill', on),
  style('landscape.man_made', 'all', on),
  style('landscape.man_made', 'labels', on),
  style('administrative.neighborhood', 'all', on),
  style('administrative.neighborhood', 'labels', on),
  style('administrative.land_parcel', 'all', off),

  style('poi', 'all', off),
  style('poi', 'labels', off),
  style('poi.attraction', 'all', off),
  style('poi.business', 'all', off),
  style('poi.park', 'all', off),

  style('road', 'all', { saturation: -100 }, { lightness: 45 }),
  style('road.highway', 'all', { visibility: 'simplified' }),
  style('road.highway', 'labels.icon', off),
  style('road.arterial', 'labels.icon', off),
  style('road.local', 'labels.icon', off),

  style('transit', 'all', off),
  style('transit.line', 'labels.icon', on),
  style('transit.line', 'labels.text', off),
  style('transit.station', 'all', off),
  style('transit.station.airport', 'all', on),
  style('transit.station.airport', 'geometry.fill', { color: '#c8c8c8' }),
  style('transit.station.airport', 'labels.icon', on),
  style('transit.station.airport', 'labels.text', off),

  style('water', 'all', { color: '#46bcec' }, on),
  style('water', 'geometry.fill', { color: '#b7e5f8' }),
  style('water', 'labels', off),
  style('water', 'labels.text', off),
  style('water', 'labels.icon', off),
];

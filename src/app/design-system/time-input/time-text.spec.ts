import { settleTime, stepTime } from './time-text';

describe('A typed time', () => {
  it('can keep to quarters of an hour', () => {
    expect(['8:07', '8:08', '23:55'].map((text) => settleTime(text, 15))).toEqual(['08:00', '08:15', '00:00']);
  });

  it.each([
    ['0930', '09:30'],
    ['930', '09:30'],
    ['9:30', '09:30'],
    ['9h30', '09:30'],
    ['9u30', '09:30'],
    ['12:30', '12:30'],
    ['9', '09:00'],
    ['9h', '09:00'],
    ['12', '12:00'],
    ['12h', '12:00'],
    ['10u', '10:00'],
    ['9:5', '09:05'],
    ['9:75', '10:15'],
    ['2500', '23:00'],
    ['25:00', '23:00'],
    ['24:00', '00:00'],
    ['24:03', '00:03'],
    ['', '00:00'],
  ])('"%s" settles to %s', (text, time) => {
    expect(settleTime(text)).toBe(time);
  });

  it.each([
    ['09:30', 5, '09:35'],
    ['09:58', 5, '10:03'],
    ['00:03', -5, '00:00'],
    ['23:58', 5, '24:03'],
    ['930', 5, '930'],
  ])('%s and %i minutes give %s', (text, minutes, time) => {
    expect(stepTime(text, minutes)).toBe(time);
  });
});

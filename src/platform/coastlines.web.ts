/*
 * Turns the world atlas into two SVG paths, once, when the module loads.
 */
import { geoMercator, geoPath } from 'd3-geo';
import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import atlas from 'world-atlas/countries-50m.json';
import { WORLD } from './mapPosition.web';

const world = atlas as unknown as Topology<{ land: GeometryCollection; countries: GeometryCollection }>;

/**
 * A Mercator world is 2π times its scale wide, so this one is exactly WORLD wide, with latitude
 * and longitude 0 at its centre.
 */
const draw = geoPath(
  geoMercator()
    .scale(WORLD / (2 * Math.PI))
    .translate([WORLD / 2, WORLD / 2]),
).digits(2);

/** Paths on the map's square world. */
export const land = draw(feature(world, world.objects.land)) ?? '';
/**
 * A line with a country on one side only comes with both arguments the same. That is a coast,
 * which land already draws.
 */
export const borders = draw(mesh(world, world.objects.countries, (one, other) => one !== other)) ?? '';

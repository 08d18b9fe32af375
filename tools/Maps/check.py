#!/usr/bin/env python3
"""Checks that maps can be played (content/Maps/README.md says what they hold). The tests run it.

    python3 tools/Maps/check.py [MAP.tmx ...]

The tilesets and the walls are up to date; every tile exists; nobody stands in something solid; from every spawn point the player can
walk to every other one and to every spot, door and person; doors lead to scenes and spawn points that exist, and back. Whether the
spots fit the script is checked by tools/Story. Exit code 0 means clean.
"""
import collections, os, sys
import solids, tiled, tilesets, walk

REACH = 28          # how far the player can talk or read, in pixels from the feet: over a counter, not over a room
LAYERS = 'flat world above solid spots areas'.split()
errors = []


def check_spots(m, bad):
    for t, n in collections.Counter((t.kind, t.name) for t in m.things('spots') if t.kind in ('talk', 'spawn', 'door', 'lift')).items():
        if n > 1: bad(f'{n} times {t[0]} "{t[1]}"')


def check_walking(m, bad):
    solid = [b for t in m.things('solid') if t.kind != 'shore' for b in walk.rectangles(t)]
    spots, free = m.things('spots'), walk.Ground(m.width * 16, m.height * 16, solid)
    spawns = [t for t in spots if t.kind == 'spawn']
    people = [t for t in spots if t.kind in ('talk', 'bubbles') and 'figure' in t.properties]
    for t in spawns + people:
        if t.properties.get('raised') or t.properties.get('floats'): continue
        if not free.is_free(*t.foot): bad(f'{t.kind} "{t.name}" stands in something solid at {t.foot}')
    for t in people:      # a stroller that meets a wall would push against it for ever
        if t.width:
            l, top, r, b = t.box
            if not all(free.is_free(x, y) for x in (l, (l + r) / 2, r) for y in range(int(top), int(b) + 1, 8)): bad(f'the walk of "{t.name}" at {l:.0f}, {top:.0f} is not clear')
    bodies = [(t.foot[0] - 6, t.foot[1] - 6, t.foot[0] + 6, t.foot[1]) for t in people if not t.width and not t.properties.get('raised')]
    ground = walk.Ground(m.width * 16, m.height * 16, solid + bodies)
    for start in spawns:
        if any(t.kind == 'door' and t.box[0] < start.x < t.box[2] and t.box[1] < start.y < t.box[3] for t in spots): bad(f'spawn {start.name} lies in a door')
        reach = ground.flood([start.foot])
        for t in spots + m.things('areas'):
            l, top, r, b = t.box
            if t.kind in ('door', 'lift', 'slow', 'spin', 'stop'): limit, l, top, r, b = 1, l - 4, top + 1, r + 4, b + 5     # the feet touch it
            else: limit = {'spawn': 3, 'talk': REACH, 'thing': REACH, 'look': REACH, 'sign': REACH, 'boat': REACH}.get(t.kind)
            b += int(t.properties.get('counter', 0))
            if limit and reach.distance((l, top, r, b)) > limit: bad(f'no way from spawn {start.name} to {t.kind} "{t.name}" at {t.foot[0]:.0f}, {t.foot[1]:.0f}')


def check_doors(m, maps, bad):
    for t in m.things('spots'):
        if t.kind == 'door': ways = [(t.properties.get('to'), t.properties.get('spawn'))]
        elif t.kind == 'lift': ways = [(v, t.properties.get('spawn')) for k, v in t.properties.items() if k.startswith('floor') and k != 'floor']
        else: continue
        for target, spawn in ways:
            other = maps.get(target)
            if not other: bad(f'{t.kind} "{t.name}" leads to no scene: {target}'); continue
            if not any(s.kind == 'spawn' and s.name == str(spawn) for s in other.things('spots')): bad(f'{t.kind} "{t.name}": {target} has no spawn {spawn}')
            if not any(m.name in [v for k, v in s.properties.items() if k == 'to' or k.startswith('floor')] for s in other.things('spots')): bad(f'no way back from {target}')


def check_map(m, maps):
    def bad(text): errors.append(f'{m.name}: {text}')
    names = [l.name for l in m.layers]
    for name in ['ground'] + LAYERS:
        if name not in names: bad(f'no layer "{name}"')
    for l in m.layers:
        used = {g for row in l.rows for g in row} - {0} if l.is_tiles else {t.gid for t in l.things} - {0}
        for gid in sorted(used):
            if gid not in m.tiles: bad(f'layer "{l.name}" uses tile {gid}, which does not exist')
        if l.is_tiles and l.name != 'ground' and l.offset != (-8, -8): bad(f'edge layer "{l.name}" must be moved by -8, -8')
    left, top, right, bottom = m.camera()
    if not any(t.kind == 'camera' for t in m.things('areas')): bad('no camera area')
    if right - left < 320 or bottom - top < 180: bad('the camera area is smaller than a view')
    if left < 0 or top < 0 or right > m.width * 16 - 8 or bottom > m.height * 16 - 8: bad('the camera sees the end of the edge tiles')
    if not any(t.kind == 'spawn' and t.name == '1' for t in m.things('spots')): bad('no spawn 1')
    if not solids.is_current(m, solids.solids(m)): bad('the walls are out of date; run tools/Maps/solids.py')
    check_spots(m, bad)
    check_walking(m, bad)
    check_doors(m, maps, bad)


if __name__ == '__main__':
    errors += [f'{os.path.basename(path)} is out of date; run tools/Maps/tilesets.py' for path in tilesets.outdated()]
    maps = {m.name: m for m in map(tiled.Map, tiled.map_paths())}
    chosen = [tiled.Map(path) for path in sys.argv[1:]] or list(maps.values())
    for m in chosen: check_map(m, maps)
    for e in errors: print(e)
    print(f'{len(chosen)} maps, {len(errors)} errors')
    sys.exit(bool(errors))

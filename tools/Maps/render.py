#!/usr/bin/env python3
"""Paints whole maps as PNG files, with people in their places, as the game draws them.

    python3 tools/Maps/render.py [--scale 2] [--crop X,Y,WIDTH,HEIGHT] [--solid] [--spots] [--out FOLDER] MAP.tmx ...

Without --crop the picture shows what the camera can reach. --solid tints what blocks the way, --spots marks spots, doors and
areas. FOLDER is artifacts/maps by default.
"""
import argparse, os
import picture, tiled

sheets, sprites, people = {}, {}, {}


def sheet(path):
    if path not in sheets: sheets[path] = picture.load(path)
    return sheets[path]


def sprite(tile, mirrored=False):
    key = tile.picture, tile.x, tile.y, mirrored
    if key not in sprites:
        cut = sheet(tile.picture).cut(tile.x, tile.y, tile.width, tile.height)
        sprites[key] = cut.mirrored() if mirrored else cut
    return sprites[key]


def person(figure, facing, art):
    """One frame of a sheet of the cast or of an animal: "cast/onishi", or "animals/cat_ginger sit_0" for a certain frame."""
    name, _, frame = figure.partition(' ')
    key = name, frame or facing
    if key not in people:
        boxes = {}
        for line in open(os.path.join(art, name + '.sprites'), encoding='utf-8'):
            if line.startswith('sprite '): boxes[line.split()[1]] = [int(n) for n in line.split()[2:6]]
        wanted = frame or {'left': 'right'}.get(facing, facing) + '_0'
        cut = sheet(os.path.join(art, name + '.png')).cut(*boxes.get(wanted, next(iter(boxes.values()))))
        people[key] = cut.mirrored() if facing == 'left' and not frame.startswith('left') else cut
    return people[key]


def paint(m, solid=False, spots=False):
    """The whole map as a picture."""
    image = picture.Picture(m.width * 16, m.height * 16, (40, 28, 48, 255))
    art = os.path.dirname(next(t.picture for t in m.tiles.values()))
    for layer in m.layers:
        if layer.is_tiles:
            for y, row in enumerate(layer.rows):
                for x, gid in enumerate(row):
                    if gid: image.paint(sprite(m.tiles[gid]), x * 16 + layer.offset[0], y * 16 + 16 - m.tiles[gid].height + layer.offset[1])
        elif layer.name in ('flat', 'above'):
            for t in layer.things: image.paint(sprite(t.tile, t.mirrored), int(t.x), int(t.box[1]))
        elif layer.name == 'world': standing(m, image, art)
    if 'ambient' in m.properties: darken(m, image)
    if solid:
        for t in m.things('solid'): shade(image, t, dict(water=(60, 90, 255, 110), shore=(255, 220, 60, 60)).get(t.kind, (255, 40, 40, 120)))
    if spots:
        colours = dict(spawn=(60, 255, 60, 255), door=(255, 160, 0, 140), lift=(255, 160, 0, 140), camera=(0, 0, 0, 0))
        for t in m.things('areas') + m.things('spots'):
            if t.is_point: image.fill(int(t.x) - 2, int(t.y) - 2, 4, 4, colours.get(t.kind, (255, 0, 255, 255)))
            elif not t.tile: shade(image, t, colours.get(t.kind, (255, 255, 255, 90)))
    return image


def standing(m, image, art):
    """Everything that stands, with people in their places: first all ground shadows, then the bodies from the back to the front."""
    bodies, fronts = [], {t.name: t for t in m.tiles.values() if t.name.endswith('_front')}
    for t in m.things('world') + m.things('spots'):
        raised = t.properties.get('raised', 0)
        if t.tile:
            bodies.append((t.line, sprite(t.tile, t.mirrored), int(t.x), int(t.box[1]), None if raised else t.tile.shadow))
            front = fronts.get(t.tile.name + '_front') if t.kind == 'boat' else None
            if front: bodies.append((t.y, sprite(front), int(t.x), int(t.box[1]), None))
        elif 'figure' in t.properties:
            body, (x, y) = person(t.properties['figure'], t.properties.get('facing', 'down'), art), t.foot
            bodies.append((y + raised, body, int(x) - body.width // 2, int(y) - body.height, None if raised else 'small' if body.width < 22 else 'medium'))
    shadows = {t.name[12:]: sprite(t) for t in m.tiles.values() if t.name.startswith('town/shadow_')}
    for _, body, x, y, kind in bodies:
        if not kind: continue
        dark, foot = shadows[kind], y + body.height
        if kind == 'wall':
            for left in range(x + 6, x + body.width - 2, 16): image.paint(dark.cut(0, 0, min(16, x + body.width - 2 - left), 4), left, foot)
        else: image.paint(dark, x + (body.width - dark.width) // 2 + (kind != 'small'), foot - dark.height + 1 + (kind != 'small'))
    for _, body, x, y, _ in sorted(bodies, key=lambda b: b[0]): image.paint(body, x, y)


def shade(image, thing, colour):
    left, top, right, bottom = (int(v) for v in thing.box)
    if not thing.polygon: return image.fill(left, top, right - left, bottom - top, colour)
    for y in range(top, bottom):
        cuts = sorted(a[0] + (y + .5 - a[1]) * (b[0] - a[0]) / (b[1] - a[1]) for a, b in zip(thing.polygon, thing.polygon[1:] + thing.polygon[:1])
                      if (a[1] <= y + .5) != (b[1] <= y + .5))
        for a, b in zip(cuts[::2], cuts[1::2]): image.fill(round(a), y, round(b) - round(a), 1, colour)


def darken(m, image):
    """Night: every pixel is multiplied by the map's colour, and by less of it near a light. Lit windows shine over it."""
    tone = [int(m.properties['ambient'].lstrip('#')[-6:][i:i + 2], 16) / 255 for i in (0, 2, 4)]
    lights = [(*t.foot, t.properties.get('radius', 48)) for t in m.things('spots') if t.kind == 'light']
    step = 4
    for top in range(0, image.height, step):
        near = [l for l in lights if abs(l[1] - top) < l[2] + step]
        for left in range(0, image.width, step):
            glow = 0
            for x, y, radius in near:
                d = ((x - left - 2) ** 2 + ((y - top - 2) * 1.25) ** 2) ** .5
                if d < radius: glow = max(glow, min(1, 1.5 * (1 - d / radius)))
            glow = round(glow * 4) / 4
            for c in range(3):
                table = dimming(round((tone[c] + (1 - tone[c]) * glow) * 255))
                for row in image.rows[top:top + step]: row[left * 4 + c:(left + step) * 4:4] = row[left * 4 + c:(left + step) * 4:4].translate(table)
    for t in m.things('above') + m.things('world'):
        if t.tile.shines: image.paint(sprite(t.tile), int(t.x), int(t.box[1]))


def dimming(factor, tables={}):
    if factor not in tables: tables[factor] = bytes(v * factor // 255 for v in range(256))
    return tables[factor]


if __name__ == '__main__':
    arg = argparse.ArgumentParser()
    arg.add_argument('maps', nargs='+'); arg.add_argument('--scale', type=int, default=2); arg.add_argument('--crop')
    arg.add_argument('--solid', action='store_true'); arg.add_argument('--spots', action='store_true')
    arg.add_argument('--out', default=os.path.join(tiled.CONTENT, '..', 'artifacts', 'maps'))
    arg = arg.parse_args()
    os.makedirs(arg.out, exist_ok=True)
    for path in arg.maps:
        m = tiled.Map(path)
        left, top, right, bottom = m.camera()
        if arg.crop: left, top, right, bottom = (lambda x, y, w, h: (x, y, x + w, y + h))(*map(int, arg.crop.split(',')))
        image = paint(m, arg.solid, arg.spots).cut(left, top, right - left, bottom - top)
        image.save(os.path.join(arg.out, m.name + '.png'), arg.scale)
        print(f'{m.name}: {right - left} x {bottom - top}')

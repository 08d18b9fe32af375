#!/usr/bin/env python3
"""Makes the two tilesets of all maps from the sheets in content/Sprites.

    python3 tools/Maps/tilesets.py

ground.tsx holds the 16 x 16 ground tiles and the corner tiles of edges (with terrain brushes for the editor), sprites.tsx
everything that stands, lies or hangs. A tile has its sprite's name as class, its ground shadow, the solid footprint as collision
shape ("deck" where people walk over water) and its frames; lit windows shine at night. A sheet takes part when footprints/ has
notes of its name: below "solid" and "deck" they list rectangles, below "frames" a sprite without its number, the milliseconds of
one frame and the order of the frames. ids.tsv keeps every id for ever: a new sprite takes the next free number of a range that belongs to
its sheet, so that sprites added to different sheets on two branches don't share a number.
"""
import fnmatch, glob, os, re
from xml.sax.saxutils import quoteattr
import tiled

HERE = os.path.dirname(os.path.abspath(__file__))
ART = os.path.join(tiled.CONTENT, 'Sprites')
RANGE = 1000    # numbers for each sheet of sprites.tsx

GROUND = ['ground', 'ground_edges', 'ground_places', 'ground_places_edges']
OLDER = ['nature', 'town', 'interior', 'buildings', 'building_kit']       # their footprints lie in footprints/


def sheet(name):
    """Size and sprites (name, x, y, width, height) of a text grid."""
    size, sprites = None, []
    for line in open(os.path.join(ART, name + '.txt'), encoding='utf-8'):
        word = line.split()
        if line.startswith('sheet '): size = word[1:3]
        elif line.startswith('sprite '): sprites.append((word[1], *map(int, word[2:6])))
    return size, sprites


def notes(*kinds):
    """The lines of footprints/ below one of these headings: heading, sprite with its sheet, numbers."""
    for path in sorted(glob.glob(os.path.join(HERE, 'footprints', '*.notes'))):
        name, kind = os.path.basename(path)[:-6], None
        for line in open(path, encoding='utf-8'):
            word = line.split()
            if line[0] not in ' #': kind = word[0] if word else kind
            elif line[0] == ' ' and word and kind in kinds: yield kind, word[0] if '/' in word[0] else name + '/' + word[0], word[1:]


def footprints():
    """Solid and deck rectangles of every sprite: (kind, x, y, width, height) from the lower left corner."""
    found = {}
    for kind, sprite, box in notes('solid', 'deck'):
        if len(box) == 4: found.setdefault(sprite, []).append((kind, *map(int, box)))
    return found


def shadow(sprite, rules=[]):
    """The ground shadow of a sprite: small, medium, large, wall or none."""
    if not rules:
        kind = None
        for line in open(os.path.join(HERE, 'footprints', 'shadows.notes'), encoding='utf-8'):
            if line[0] not in ' #\n': kind = line.strip()
            elif line[0] == ' ': rules += [(pattern, kind) for pattern in line.split()]
    return next((kind for pattern, kind in rules if fnmatch.fnmatch(sprite, pattern)), None)


def numbers():
    path, ids = os.path.join(HERE, 'ids.tsv'), {}
    if os.path.exists(path):
        for line in list(open(path, encoding='utf-8'))[1:]:
            tileset, number, sprite = line.rstrip('\n').split('\t')
            ids[tileset, sprite] = int(number)
    return ids


def terrain(tiles):
    """Brushes that paint whole edge sets: 16 corner tiles, number = 1 top left + 2 top right + 4 bottom left + 8 bottom right."""
    sets = {}
    for sprite, number in tiles.items():
        name = re.fullmatch(r'.*_edges/(\w+?)_(\d+)', sprite)
        if name: sets.setdefault(name[1], {})[int(name[2])] = number
    lines = [' <wangsets>']
    for name, corner in sets.items():
        lines.append(f'  <wangset name="{name}" type="corner" tile="{corner[15]}">')
        lines.append(f'   <wangcolor name="{name}" color="#ff4040" tile="{corner[15]}" probability="1"/>')
        for n in range(1, 16):
            lines.append(f'   <wangtile tileid="{corner[n]}" wangid="0,{n >> 1 & 1},0,{n >> 3 & 1},0,{n >> 2 & 1},0,{n & 1}"/>')
        lines.append('  </wangset>')
    return lines + [' </wangsets>']


def describe(tileset, sheets, ids):
    """The text of a tileset. New sprites are added to `ids`."""
    solid, motions = footprints(), {sprite: (time, frames) for _, sprite, (time, *frames) in notes('frames')}
    tiles, sizes, largest = {}, {}, [16, 16]
    for name in sheets:
        sizes[name], sprites = sheet(name)
        for sprite, *box in sprites:
            tiles[f'{name}/{sprite}'] = box
            largest = [max(largest[0], box[2]), max(largest[1], box[3])]
    taken = {n for (t, _), n in ids.items() if t == tileset}
    for sprite in tiles:
        if (tileset, sprite) in ids: continue
        free = 0 if tileset == 'ground' else RANGE * (1 + sheets.index(sprite.split('/')[0]))
        while free in taken: free += 1
        ids[tileset, sprite] = free
        taken.add(free)
    number = {sprite: ids[tileset, sprite] for sprite in tiles}
    lines = ['<?xml version="1.0" encoding="UTF-8"?>',
             f'<tileset version="1.10" tiledversion="1.10.2" name="{tileset}" tilewidth="{largest[0]}" tileheight="{largest[1]}" '
             f'tilecount="{len(tiles)}" columns="0" objectalignment="bottomleft">', ' <grid orientation="orthogonal" width="1" height="1"/>']
    for sprite, n in sorted(number.items(), key=lambda item: item[1]):
        (x, y, width, height), picture = tiles[sprite], sprite.split('/')[0]
        lines.append(f' <tile id="{n}" type={quoteattr(sprite)} x="{x}" y="{y}" width="{width}" height="{height}">')
        if shadow(sprite): lines += ['  <properties>', f'   <property name="shadow" value="{shadow(sprite)}"/>', '  </properties>']
        if picture == 'night_windows': lines += ['  <properties>', '   <property name="shines" type="bool" value="true"/>', '  </properties>']
        lines.append(f'  <image source="../../Sprites/{picture}.png" width="{sizes[picture][0]}" height="{sizes[picture][1]}"/>')
        if sprite in solid:
            lines.append('  <objectgroup draworder="index">')
            for i, (kind, left, bottom, w, h) in enumerate(solid[sprite], 1):
                lines.append(f'   <object id="{i}" type="{kind}" x="{left}" y="{height - bottom - h}" width="{w}" height="{h}"/>')
            lines.append('  </objectgroup>')
        motion, first = sprite.rpartition('_')[::2]
        if motion in motions and first in motions[motion][1]:
            # Another sprite than the first begins with itself, so that two pots side by side don't steam in step.
            time, frames = motions[motion]
            frames = frames[frames.index(first):] + frames[:frames.index(first)]
            lines.append('  <animation>')
            lines += [f'   <frame tileid="{number[f"{motion}_{f}"]}" duration="{time}"/>' for f in frames]
            lines.append('  </animation>')
        lines.append(' </tile>')
    if tileset == 'ground': lines += terrain(number)
    return '\n'.join(lines + ['</tileset>', ''])


def outdated():
    """The files that differ from what the sheets and footprints say, each with its right text."""
    ids = numbers()
    places = sorted(set(os.path.basename(p)[:-6] for p in glob.glob(os.path.join(HERE, 'footprints', '*.notes'))) - {'decks', 'shadows'})
    sets = {'ground': GROUND, 'sprites': OLDER + [name for name in places if name not in GROUND + OLDER]}
    files = {os.path.join(tiled.MAPS, 'Tilesets', name + '.tsx'): describe(name, sheets, ids) for name, sheets in sets.items()}
    rows = [f'{tileset}\t{n}\t{sprite}\n' for (tileset, sprite), n in sorted(ids.items(), key=lambda item: (item[0][0], item[1]))]
    files[os.path.join(HERE, 'ids.tsv')] = 'Tileset\tId\tSprite\n' + ''.join(rows)
    return {path: text for path, text in files.items() if not os.path.exists(path) or open(path, encoding='utf-8').read() != text}


if __name__ == '__main__':
    files = outdated()
    for path, text in files.items():
        with open(path, 'w', encoding='utf-8', newline='\n') as file: file.write(text)
    print('\n'.join(files) or 'The tilesets are up to date.')

#!/usr/bin/env python3
"""Makes the two tilesets of all maps from the sheets in content/Sprites.

    python3 tools/Maps/tilesets.py

ground.tsx holds the 16 x 16 ground tiles and the corner tiles of edges (with terrain brushes for the editor), sprites.tsx
everything that stands, lies or hangs. A tile has its sprite's name as class, its ground shadow, the solid footprint as collision
shape ("deck" where people walk over water) and its frames; lit windows shine at night. A sheet takes part when footprints/ has
notes of its name. ids.tsv keeps every id for ever: new sprites get new numbers.
"""
import fnmatch, glob, os, re, sys
from xml.sax.saxutils import quoteattr

HERE = os.path.dirname(os.path.abspath(__file__))
ART = os.path.join(HERE, '..', '..', 'content', 'Sprites')
OUT = os.path.join(HERE, '..', '..', 'content', 'Maps', 'Tilesets')

GROUND = ['ground', 'ground_edges', 'ground_places', 'ground_places_edges']
OLDER = ['nature', 'town', 'interior', 'buildings', 'building_kit']       # their footprints lie in footprints/

# frames: sprite without its number, milliseconds for one frame, order of the frames
MOTION = '''
ground/water 333 0 1 2 3            ground_places/pond 333 0 1 2 3      ground_places/canal 333 0 1 2 3
ground_places/waterfall 166 0 1 2 3 ground_places/grass_wind 333 0 1 2 3
airport/baggage_belt 125 0 1 2 3    canal_town/willow 333 0 1 2 3       fields/rain 100 0 1 2
fields/puddle 250 0 1 2 3           fish_market/grill 250 0 1 2 3       garden/reeds 333 0 1 2 3
garden/koi_red 400 0 1              garden/koi_white 400 0 1            garden/koi_gold 400 0 1
garden/snow_lantern_lit 166 0 1 0 2 garden/stone_lantern_lit 166 0 1 0 2 garden/paper_light 166 0 1 0 2
garden/water_knocker 400 0 0 0 1 2 3 garden/crane 900 0 0 0 1           harbour/gull_fly 250 0 1
harbour/gull 900 0 0 1              mie/river_bell 500 0 1              nara/petal_fall 250 0 1 2 3
night_platform/star 250 0 1 2 3     night_platform/star_lamp 500 0 1    noodle_house/pot 250 0 1 2 3
noodle_house/stove 250 0 1 2 3      pottery/kiln_mouth 125 0 1 2 3      pottery/wheel 125 0 1 2 3
shrine/singing_pot 250 0 1 2 3      signs_doors/spin_right 250 0 1      signs_doors/spin_left 250 0 1
signs_doors/spin_up 250 0 1         signs_doors/spin_down 250 0 1       signs_doors/spin_turn 250 0 1 2 3
station/pigeon_grey 700 0 0 1       station/pigeon_white 700 0 0 1      station/pigeon_brown 700 0 0 1
station/pigeon_dark 700 0 0 1       station/pigeon_fat 700 0 0 1        tottori/hot_spring 333 0 1 2 3
'''
MOTION = {m[0]: (m[1], m[2].split()) for m in re.findall(r'(\S+/\S+) (\d+) ((?:\d ?)+)', MOTION)}


def sheet(name):
    """Size and sprites (name, x, y, width, height) of a text grid."""
    size, sprites = None, []
    for line in open(os.path.join(ART, name + '.txt'), encoding='utf-8'):
        word = line.split()
        if line.startswith('sheet '): size = word[1:3]
        elif line.startswith('sprite '): sprites.append((word[1], *map(int, word[2:6])))
    return size, sprites


def footprints():
    """Solid and deck rectangles of every sprite: (kind, x, y, width, height) from the lower left corner."""
    found = {}
    for path in sorted(glob.glob(os.path.join(HERE, 'footprints', '*.notes'))):
        if path.endswith('shadows.notes'): continue
        name, kind = os.path.basename(path)[:-6], None
        for line in open(path, encoding='utf-8'):
            word = line.split()
            if line[0] not in ' #': kind = word[0] if word else kind
            elif kind in ('solid', 'deck') and len(word) == 5:
                key = word[0] if '/' in word[0] else name + '/' + word[0]
                found.setdefault(key, []).append((kind, *map(int, word[1:])))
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


def write(tileset, sheets, ids, solid):
    tiles, sizes, largest = {}, {}, [16, 16]
    for name in sheets:
        sizes[name], sprites = sheet(name)
        for sprite, *box in sprites:
            tiles[f'{name}/{sprite}'] = box
            largest = [max(largest[0], box[2]), max(largest[1], box[3])]
    free = max([n for (t, _), n in ids.items() if t == tileset], default=-1) + 1
    for sprite in tiles:
        if (tileset, sprite) not in ids: ids[tileset, sprite], free = free, free + 1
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
        if motion in MOTION and first in MOTION[motion][1]:
            # Another sprite than the first begins with itself, so that two pots side by side don't steam in step.
            time, frames = MOTION[motion]
            frames = frames[frames.index(first):] + frames[:frames.index(first)]
            lines.append('  <animation>')
            lines += [f'   <frame tileid="{number[f"{motion}_{f}"]}" duration="{time}"/>' for f in frames]
            lines.append('  </animation>')
        lines.append(' </tile>')
    if tileset == 'ground': lines += terrain(number)
    with open(os.path.join(OUT, tileset + '.tsx'), 'w', encoding='utf-8') as file: file.write('\n'.join(lines + ['</tileset>', '']))
    print(f'{tileset}: {len(tiles)} tiles')


ids, solid = numbers(), footprints()
places = sorted(set(os.path.basename(p)[:-6] for p in glob.glob(os.path.join(HERE, 'footprints', '*.notes'))) - {'decks', 'shadows'})
write('ground', GROUND, ids, solid)
write('sprites', OLDER + [name for name in places if name not in GROUND + OLDER], ids, solid)
with open(os.path.join(HERE, 'ids.tsv'), 'w', encoding='utf-8') as file:
    file.write('Tileset\tId\tSprite\n')
    for (tileset, sprite), n in sorted(ids.items(), key=lambda item: (item[0][0], item[1])): file.write(f'{tileset}\t{n}\t{sprite}\n')

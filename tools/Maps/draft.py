"""Drafts a map from text: a grid of letters for the ground, one call for everything placed. The result is a map file for the editor,
and from then on that file is the source: the few lines that drafted it are not kept.

    m = Draft('harbour_pier', '''
    ~~~~~
    PPPPP''')
    m.fill('ground/water_0')                       # every cell; a second argument names the letters to fill
    m.edge('quay', 'P')                            # corner tiles round these letters, in the order in which they lie over one another
    m.world('harbour/ferry', 56, 88)               # left edge and base line, like all tile objects
    m.talk('end', 140, 140, 'down', 'cast/onishi') # feet
    m.save()                                       # content/Maps/harbour_pier.tmx, with its walls
"""
import os, random
import solids, tiled
from xml.sax.saxutils import quoteattr

# Plain cells of an edge set may become one of these: about one in eight, or as often as they stand here.
MARKS = {'grass': 'ground/grass_tuft ground/grass_blade ground/grass_flowers', 'bank': 'ground/grass_tuft ground/grass_blade ground/grass_flowers',
         'path': 'ground/path_pebbles', 'sand': 'ground/sand_ripple ground/sand_shell'}


class Draft:
    def __init__(self, name, grid, camera=None, **properties):
        """The camera sees the grid, or (width, height) pixels of it; one more row and column lie outside, for the edge tiles."""
        rows = [row.strip() for row in grid.strip().split('\n')]
        wrong = [i for i, row in enumerate(rows) if len(row) != len(rows[0])]
        if wrong: raise ValueError(f'{name}: rows {wrong} are not {len(rows[0])} long')
        self.name, self.properties = name, properties
        self.seen = camera or (len(rows[0]) * 16, len(rows) * 16)
        self.grid = [row + row[-1] for row in rows + rows[-1:]]
        self.width, self.height = len(self.grid[0]), len(self.grid)
        self.gid, self.sizes, self.sources = {}, {}, [('ground', 1), ('sprites', 2001)]
        for tileset, first in self.sources:
            for number, tile in tiled.read_tileset(os.path.join(tiled.MAPS, 'Tilesets', tileset + '.tsx')).items():
                self.gid[tile.name], self.sizes[tile.name] = first + number, (tile.width, tile.height)
        self.ground = [[0] * self.width for _ in range(self.height)]
        self.edges, self.late_edges = {}, {}
        self.layers = {name: [] for name in ('flat', 'world', 'above', 'solid', 'spots', 'areas')}
        self.area('camera', '', 0, 0, *self.seen)

    # ---- ground
    def cells(self, letters): return [(x, y) for y, row in enumerate(self.grid) for x, c in enumerate(row) if letters is None or c in letters]

    def fill(self, tile, letters=None, marks=(), rate=1 / 7):
        """Plain tiles, some of them replaced by their marked partners."""
        dice = random.Random(tile + self.name)
        for x, y in self.cells(letters): self.ground[y][x] = self.gid[dice.choice(marks) if marks and dice.random() < rate else tile]

    def edge(self, name, letters, marks=None, rate=1 / 8, over_people=False, shore=None):
        """Corner tiles round cells of these letters. `over_people` draws them last, as the dark round a room.

        With a tile as `shore` (water under a quay or bank) only the brink is drawn, and the rest keeps its own ground.
        """
        prefix = next(sprite.split('/')[0] + '/' for sprite in self.gid if sprite.endswith(f'/{name}_15'))
        marks, dice = (MARKS.get(name, '').split() if marks is None else marks), random.Random(name + self.name)
        at = lambda x, y: self.grid[max(0, min(self.height - 1, y))][max(0, min(self.width - 1, x))] in letters
        brink = {(x, y) for x, y in self.cells(letters) if not all(at(x + i, y + j) for i in (-1, 0, 1) for j in (-1, 0, 1))}
        if shore:
            for x, y in brink: self.ground[y][x] = self.gid[shore]
        rows = []
        for y in range(self.height):
            rows.append([])
            for x in range(self.width):
                n = at(x - 1, y - 1) + 2 * at(x, y - 1) + 4 * at(x - 1, y) + 8 * at(x, y)
                if shore and n == 15 and not brink & {(x - 1, y - 1), (x, y - 1), (x - 1, y), (x, y)}: n = 0
                tile = dice.choice(marks) if n == 15 and marks and dice.random() < rate else f'{prefix}{name}_{n}'
                rows[-1].append(self.gid[tile] if n else 0)
        (self.late_edges if over_people else self.edges)[name] = rows

    # ---- things
    def place(self, layer, sprite, x, base, mirrored=False, times=1, step=(0, 0), **properties):
        width, height = self.sizes[sprite]
        for i in range(times):
            self.layers[layer].append(dict(gid=self.gid[sprite] + (0x80000000 if mirrored else 0), x=x + i * step[0], y=base + i * step[1], width=width,
                                           height=height, properties=properties))

    def world(self, sprite, x, base, raised=0, **more):
        """Stands among people: left edge and base line. `raised`: hangs so many pixels above the line by which it sorts."""
        self.place('world', sprite, x, base, **more, **({'raised': raised} if raised else {}))

    def flat(self, sprite, x, top, **more): self.place('flat', sprite, x, top + self.sizes[sprite][1], **more)

    def above(self, sprite, x, top, **more): self.place('above', sprite, x, top + self.sizes[sprite][1], **more)

    def wall(self, x, y, width, height): self.layers['solid'].append(dict(type='wall', x=x, y=y, width=width, height=height))

    # ---- spots and areas; a place is a point, or a rectangle if width and height are given
    def spot(self, kind, name, x, y, width=0, height=0, **properties):
        self.layers['spots'].append(dict(type=kind, name=str(name), x=x, y=y, width=width, height=height, point=not width, properties=properties))

    def talk(self, name, x, y, facing, figure, **more): self.spot('talk', name, x, y, facing=facing, figure=figure, **more)

    def crowd(self, name, x, y, facing, figure, **more): self.spot('bubbles', name, x, y, facing=facing, figure=figure, **more)

    def stroller(self, name, x, y, width, height, figure, **more): self.spot('bubbles', name, x, y, width, height, figure=figure, **more)

    def spawn(self, number, x, y, facing): self.spot('spawn', number, x, y, facing=facing)

    def door(self, name, x, y, width, height, facing, to, spawn, **more): self.spot('door', name, x, y, width, height, facing=facing, to=to, spawn=spawn, **more)

    def thing(self, name, sprite, x, base, mirrored=False, kind='thing', **properties):
        """A thing with a picture of its own, which the story may take away."""
        self.place('spots', sprite, x, base, mirrored, **properties)
        self.layers['spots'][-1].update(type=kind, name=name)

    def area(self, kind, name, x, y, width, height, **properties):
        self.layers['areas'].append(dict(type=kind, name=name, x=x, y=y, width=width, height=height, properties=properties))

    def steps(self, name, letters=None):
        """Step sounds of the cells of these letters, or of the whole map: one shape for each piece of ground.

        Two shapes of one kind that touch would fall silent at their seam, so a piece is never cut; it must have no hole.
        """
        if letters is None: return self.area('ground', name, 0, 0, *self.seen)
        left = {(x, y) for x, y in self.cells(letters) if x * 16 < self.seen[0] and y * 16 < self.seen[1]}
        while left:
            piece, todo = set(), [min(left)]
            while todo:
                x, y = todo.pop()
                if (x, y) in left:
                    left.remove((x, y)); piece.add((x, y))
                    todo += [(x + 1, y), (x - 1, y), (x, y + 1), (x, y - 1)]
            corners = [(x * 16, y * 16) for x, y in outline(piece)]
            xs, ys = zip(*corners)
            if len(corners) == 4: self.area('ground', name, min(xs), min(ys), max(xs) - min(xs), max(ys) - min(ys)); continue
            x, y = corners[0]
            self.layers['areas'].append(dict(type='ground', name=name, x=x, y=y, polygon=[(a - x, b - y) for a, b in corners], properties={}))

    # ---- file
    def save(self):
        path = os.path.join(tiled.MAPS, self.name + '.tmx')
        self.write(path)
        solids.renew(path)

    def write(self, path):
        self.ids, layer_id = 0, 0
        out = ['<?xml version="1.0" encoding="UTF-8"?>', '']
        out += [' ' + line for line in values(self.properties)]
        out += [f' <tileset firstgid="{first}" source="Tilesets/{name}.tsx"/>' for name, first in self.sources]
        tiles = lambda name, rows, moved: [f' <layer id="{layer_id}" name="{name}" width="{self.width}" height="{self.height}"{moved}>', '  <data encoding="csv">',
                                           ',\n'.join(','.join(map(str, row)) for row in rows), '</data>', ' </layer>']
        moved = ' offsetx="-8" offsety="-8"'
        for name, rows in [('ground', self.ground), *self.edges.items()]:
            layer_id += 1
            out += tiles(name, rows, moved if name != 'ground' else '')
        for name, things in self.layers.items():
            if name == 'above':
                for late, rows in self.late_edges.items():
                    layer_id += 1
                    out += tiles(late, rows, moved)
            layer_id += 1
            out.append(f' <objectgroup id="{layer_id}" name="{name}"{"" if name in ("world", "spots") else " draworder=" + quoteattr("index")}>')
            for thing in things: out += self.object(**thing)
            out.append(' </objectgroup>')
        out[1] = (f'<map version="1.10" tiledversion="1.10.2" orientation="orthogonal" renderorder="right-down" width="{self.width}" height="{self.height}" '
                  f'tilewidth="16" tileheight="16" infinite="0" nextlayerid="{layer_id + 1}" nextobjectid="{self.ids + 1}">')
        with open(path, 'w', encoding='utf-8', newline='\n') as file: file.write('\n'.join(out + ['</map>', '']))

    def object(self, x, y, width=0, height=0, gid=0, name='', type='', point=False, polygon=None, properties=None):
        self.ids += 1
        head = f'  <object id="{self.ids}"' + ''.join(f' {k}={quoteattr(str(v))}' for k, v in
                                                        (('name', name), ('type', type), ('gid', gid), ('x', x), ('y', y), ('width', width), ('height', height)) if v or k in 'xy')
        inside = ['   ' + line for line in values(properties or {})]
        if point: inside.append('   <point/>')
        if polygon: inside.append('   <polygon points="' + ' '.join(f'{a},{b}' for a, b in polygon) + '"/>')
        return [head + '>', *inside, '  </object>'] if inside else [head + '/>']


def outline(cells):
    """The corners of a piece of cells, clockwise."""
    ways = {}
    for x, y in cells:
        for beside, a, b in (((x, y - 1), (x, y), (x + 1, y)), ((x + 1, y), (x + 1, y), (x + 1, y + 1)), ((x, y + 1), (x + 1, y + 1), (x, y + 1)), ((x - 1, y), (x, y + 1), (x, y))):
            if beside not in cells: ways.setdefault(a, []).append(b)
    first = at = min(ways)
    corners, heading = [], None
    while ways:
        # where two cells touch by a corner only, turn right: the outline stays with its cell
        choice = min(ways[at], key=lambda b: 0 if not heading or (b[0] - at[0], b[1] - at[1]) == (-heading[1], heading[0]) else 1)
        ways[at].remove(choice)
        if not ways[at]: del ways[at]
        step = choice[0] - at[0], choice[1] - at[1]
        if step != heading: corners.append(at)
        at, heading = choice, step
        if at == first: break
    if ways: raise ValueError('a piece of ground has a hole')
    return corners


def values(properties):
    kind = lambda v: ' type="bool"' if isinstance(v, bool) else ' type="int"' if isinstance(v, int) else ''
    lines = [f' <property name="{k}"{kind(v)} value={quoteattr(str(v).lower() if isinstance(v, bool) else str(v))}/>' for k, v in properties.items()]
    return ['<properties>', *lines, '</properties>'] if lines else []

"""Reads the tilesets and maps of the Tiled editor, as far as this game uses them (content/Maps/README.md)."""
import glob, os
import xml.etree.ElementTree as ET

CONTENT = os.path.normpath(os.path.join(os.path.dirname(os.path.abspath(__file__)), '..', '..', 'content'))
MAPS = os.path.join(CONTENT, 'Maps')


class Tile:
    """A sprite of a tileset. `solid` and `deck` are rectangles (left, top, width, height) inside the sprite."""
    def __init__(self, element, folder):
        number = lambda name: int(element.get(name))
        self.name = element.get('type')
        self.picture = os.path.normpath(os.path.join(folder, element.find('image').get('source')))
        self.x, self.y, self.width, self.height = map(number, ('x', 'y', 'width', 'height'))
        self.shadow, self.shines = properties(element).get('shadow'), properties(element).get('shines')
        self.solid, self.deck = [], []
        for o in element.iterfind('objectgroup/object'):
            getattr(self, o.get('type')).append(tuple(int(o.get(k)) for k in ('x', 'y', 'width', 'height')))


class Thing:
    """An object of an object layer. For tile objects x is the left edge and y the base line."""
    def __init__(self, element, tiles):
        value = lambda name: whole(element.get(name, 0))
        self.name, self.kind = element.get('name', ''), element.get('type', '')
        self.x, self.y, self.width, self.height = map(value, ('x', 'y', 'width', 'height'))
        gid = int(element.get('gid', 0))
        self.tile, self.mirrored = tiles.get(gid & 0x0fffffff) if gid else None, bool(gid & 0x80000000)
        self.gid = gid & 0x0fffffff
        self.is_point = element.find('point') is not None
        polygon = element.find('polygon')
        self.polygon = polygon is not None and [(self.x + whole(a), self.y + whole(b)) for a, b in (p.split(',') for p in polygon.get('points').split())]
        self.properties = properties(element)

    @property
    def box(self):
        """Left, top, right, bottom."""
        if self.polygon:
            xs, ys = zip(*self.polygon)
            return min(xs), min(ys), max(xs), max(ys)
        top = self.y - self.height if self.gid else self.y
        return self.x, top, self.x + self.width, top + self.height

    @property
    def foot(self):
        """The point where a person or thing touches the ground."""
        left, top, right, bottom = self.box
        return ((left + right) / 2, bottom) if self.gid else ((left + right) / 2, (top + bottom) / 2)

    @property
    def line(self):
        """The line by which it sorts among people."""
        return self.box[3] + self.properties.get('raised', 0)


def whole(text):
    number = float(text)
    return int(number) if number.is_integer() else number


def properties(element):
    read = {'int': int, 'float': float, 'bool': lambda v: v == 'true'}
    return {p.get('name'): read.get(p.get('type'), str)(p.get('value', p.text or '')) for p in element.iterfind('properties/property')}


class Layer:
    def __init__(self, element, tiles, width):
        self.name, self.is_tiles = element.get('name'), element.tag == 'layer'
        self.offset = int(float(element.get('offsetx', 0))), int(float(element.get('offsety', 0)))
        if self.is_tiles:
            cells = [int(n) for n in element.find('data').text.replace('\n', '').split(',')]
            self.rows = [cells[i:i + width] for i in range(0, len(cells), width)]
        else: self.things = [Thing(o, tiles) for o in element.iterfind('object')]


class Map:
    """A map file with its layers in drawing order."""
    def __init__(self, path):
        root = ET.parse(path).getroot()
        self.path, self.name = path, os.path.splitext(os.path.basename(path))[0]
        self.width, self.height = int(root.get('width')), int(root.get('height'))
        self.properties, self.tiles = properties(root), {}
        for tileset in root.iterfind('tileset'):
            first, source = int(tileset.get('firstgid')), os.path.join(os.path.dirname(path), tileset.get('source'))
            for number, tile in read_tileset(source).items(): self.tiles[first + number] = tile
        self.layers = [Layer(e, self.tiles, self.width) for e in root if e.tag in ('layer', 'objectgroup')]

    def things(self, layer): return next((l.things for l in self.layers if l.name == layer and not l.is_tiles), [])

    def cells(self, layer): return next((l.rows for l in self.layers if l.name == layer and l.is_tiles), None)

    def camera(self):
        """What the player can ever see: left, top, right, bottom."""
        boxes = [t.box for t in self.things('areas') if t.kind == 'camera']
        return tuple(int(v) for v in boxes[0]) if boxes else (0, 0, self.width * 16, self.height * 16)


known = {}


def read_tileset(path):
    """The tiles of a tileset by number."""
    path = os.path.normpath(path)
    if path not in known:
        known[path] = {int(e.get('id')): Tile(e, os.path.dirname(path)) for e in ET.parse(path).getroot().iterfind('tile')}
    return known[path]


def map_paths(): return sorted(glob.glob(os.path.join(MAPS, '*.tmx')))

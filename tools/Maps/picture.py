"""Pictures in memory: reads and writes PNG files, cuts out sprites and paints them. Needs nothing but Python."""
import struct, zlib


class Picture:
    """RGBA pixels, one bytearray a row."""
    def __init__(self, width, height, colour=(0, 0, 0, 0)):
        self.width, self.height = width, height
        self.rows = [bytearray(bytes(colour) * width) for _ in range(height)]

    def cut(self, x, y, width, height):
        part = Picture(0, 0)
        part.width, part.height = width, height
        part.rows = [row[x * 4:(x + width) * 4] for row in self.rows[y:y + height]]
        return part

    def mirrored(self):
        part = self.cut(0, 0, self.width, self.height)
        part.rows = [bytearray(b''.join(row[i:i + 4] for i in range(len(row) - 4, -1, -4))) for row in self.rows]
        return part

    def runs(self):
        """The visible pixels as (row, column, bytes, solid): pieces of full colour and pieces that let the ground through."""
        if not hasattr(self, '_runs'):
            self._runs = []
            for y, row in enumerate(self.rows):
                alpha, x = row[3::4], 0
                while x < self.width:
                    start, kind = x, (alpha[x] > 0) + (alpha[x] == 255)
                    while x < self.width and (alpha[x] > 0) + (alpha[x] == 255) == kind: x += 1
                    if kind: self._runs.append((y, start, bytes(row[start * 4:x * 4]), kind == 2))
        return self._runs

    def paint(self, sprite, left, top, dim=None):
        """Paints a sprite; `dim` maps each of its colours to another one."""
        for y, x, piece, solid in sprite.runs():
            y, x = y + top, x + left
            if not 0 <= y < self.height or x >= self.width or x * 4 + len(piece) <= 0: continue
            if x < 0: piece, x = piece[-x * 4:], 0
            piece = piece[:(self.width - x) * 4]
            row = self.rows[y]
            if solid: row[x * 4:x * 4 + len(piece)] = piece
            else:
                for i in range(0, len(piece), 4):
                    a, p = piece[i + 3], x * 4 + i
                    for c in range(3): row[p + c] = (piece[i + c] * a + row[p + c] * (255 - a)) // 255
                    row[p + 3] = max(row[p + 3], a)

    def fill(self, x, y, width, height, colour):
        """Lays a colour (red, green, blue, alpha) over a rectangle."""
        x, y, right, bottom = max(0, x), max(0, y), min(self.width, x + width), min(self.height, y + height)
        if right > x and bottom > y:
            part = Picture(right - x, bottom - y, colour)
            self.paint(part, x, y)

    def save(self, path, scale=1):
        data = bytearray()
        for row in self.rows:
            wide = bytearray(self.width * 3 * scale)
            for c in range(3):
                for s in range(scale): wide[c + 3 * s::3 * scale] = row[c::4]
            data += (b'\0' + wide) * scale
        chunk = lambda kind, body: struct.pack('>I', len(body)) + kind + body + struct.pack('>I', zlib.crc32(kind + body))
        with open(path, 'wb') as file:
            file.write(b'\x89PNG\r\n\x1a\n' + chunk(b'IHDR', struct.pack('>IIBBBBB', self.width * scale, self.height * scale, 8, 2, 0, 0, 0)) +
                       chunk(b'IDAT', zlib.compress(bytes(data), 6)) + chunk(b'IEND', b''))


def load(path):
    """Reads a PNG file as tools/Pictures writes it: 8 bits of red, green, blue and alpha, or 4 or 8 bits that name a colour of its palette."""
    data, at, chunks = open(path, 'rb').read(), 8, {}
    while at < len(data):
        size, kind = struct.unpack('>I4s', data[at:at + 8])
        chunks[kind] = chunks.get(kind, b'') + data[at + 8:at + 8 + size]
        at += size + 12
    width, height, depth, colours, _, _, interlaced = struct.unpack('>IIBBBBB', chunks[b'IHDR'])
    if depth not in (4, 8) or colours not in (3, 6) or interlaced: raise ValueError(path + ': not made by tools/Pictures')
    alphas, size = chunks.get(b'tRNS', b'') + b'\xff' * 256, 4 if colours == 6 else 1
    palette = [chunks.get(b'PLTE', b'')[i * 3:i * 3 + 3] + alphas[i:i + 1] for i in range(256)]
    stride = (width * size * depth + 7) // 8
    raw, above = zlib.decompress(chunks[b'IDAT']), bytearray(stride)
    picture = Picture(0, 0)
    picture.width, picture.height = width, height
    for y in range(height):
        method, row = raw[y * (stride + 1)], bytearray(raw[y * (stride + 1) + 1:(y + 1) * (stride + 1)])
        if method == 1:
            for i in range(size, stride): row[i] = row[i] + row[i - size] & 255
        elif method == 2:
            for i in range(stride): row[i] = row[i] + above[i] & 255
        elif method == 3:
            for i in range(stride): row[i] = row[i] + ((row[i - size] if i >= size else 0) + above[i]) // 2 & 255
        elif method == 4:
            for i in range(stride):
                a, b, c = (row[i - size], above[i], above[i - size]) if i >= size else (0, above[i], 0)
                p = a + b - c
                pa, pb, pc = abs(p - a), abs(p - b), abs(p - c)
                row[i] = row[i] + (a if pa <= pb and pa <= pc else b if pb <= pc else c) & 255
        indices = row if depth == 8 else [half for pair in row for half in (pair >> 4, pair & 15)][:width]
        picture.rows.append(row if size == 4 else bytearray(b''.join(palette[i] for i in indices)))
        above = row
    return picture

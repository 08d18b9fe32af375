/*
 * Converts between pixel arrays and PNG files. Read leaves decoding to StbImageSharp, while Write
 * builds the file itself: it collects the distinct colours as a palette, has Rows turn pixels into
 * palette numbers, compresses them and emits each part through WriteChunk, which adds length and
 * checksum. Pixels run row by row from the top left in both directions.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;
using StbImageSharp;

namespace Tools.Pictures;

/// <summary>Reads PNG files, and writes small ones: pictures of at most 256 colours, with a palette.</summary>
public static class Png
{
    public static Color[] Read(string path)
    {
        // Asking for four components gives four bytes per pixel whatever the file holds, which the
        // index 4 * i below relies on.
        var image = ImageResult.FromMemory(File.ReadAllBytes(path), ColorComponents.RedGreenBlueAlpha);
        var pixels = new Color[image.Width * image.Height];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = new Color(image.Data[4 * i], image.Data[4 * i + 1], image.Data[4 * i + 2], image.Data[4 * i + 3]);
        return pixels;
    }

    public static void Write(string path, int width, int height, Color[] pixels)
    {
        // Transparent colours come first: only they need an entry in the alpha table.
        var colors = pixels.Distinct().OrderBy(color => color.A).ToList();
        // Four bits can number 16 colours, and eight bits 256, so two pixels share a byte in
        // pictures with few colours.
        var bits = colors.Count <= 16 ? 4 : 8;

        // Holds width, height, bit depth and colour type, where 3 means palette. The last three
        // bytes stay zero: standard compression, standard filtering, no interlacing.
        var header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        (header[8], header[9]) = ((byte)bits, 3);

        using var file = File.Create(path);
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        // The format prescribes this order: the header first, the palette before its alpha table,
        // and both before the pixels.
        WriteChunk(file, "IHDR", header);
        WriteChunk(file, "PLTE", [.. colors.SelectMany(color => new[] { color.R, color.G, color.B })]);
        WriteChunk(file, "tRNS", [.. colors.Where(color => color.A < 255).Select(color => color.A)]);
        WriteChunk(file, "IDAT", Compress(Rows(width, height, pixels, colors, bits)));
        WriteChunk(file, "IEND", []);
    }

    /// <summary>The palette numbers of all pixels, packed, with the byte "no filter" before each row.</summary>
    private static byte[] Rows(int width, int height, Color[] pixels, List<Color> colors, int bits)
    {
        var numbers = colors.Select((color, number) => (color, number)).ToDictionary(pair => pair.color, pair => pair.number);
        var perByte = 8 / bits;
        // Rounds up to whole bytes and adds the filter byte: 5 pixels of 4 bits need 1 + 3 = 4
        // bytes.
        var rowLength = 1 + (width + perByte - 1) / perByte;
        var rows = new byte[rowLength * height];
        for (var y = 0; y < height; y++)
        {
            // The left pixel takes the high bits: with 4 bits, x = 0 is shifted by 4 and x = 1 by
            // 0. With 8 bits the shift is always 0.
            for (var x = 0; x < width; x++)
                rows[y * rowLength + 1 + x / perByte] |= (byte)(numbers[pixels[y * width + x]] << (8 - bits - x % perByte * bits));
        }

        return rows;
    }

    private static byte[] Compress(byte[] data)
    {
        using var result = new MemoryStream();
        // The stream has to be closed before the result is read, because closing writes the last
        // compressed data and the trailer.
        using (var zip = new ZLibStream(result, CompressionLevel.SmallestSize))
            zip.Write(data);
        return result.ToArray();
    }

    private static void WriteChunk(Stream file, string kind, byte[] data)
    {
        // An opaque picture needs no alpha table. The end chunk is empty too, but must still be
        // written.
        if (data.Length == 0 && kind == "tRNS")
            return;

        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);

        // The checksum covers the kind and the data, whereas the length above counts the data
        // alone.
        byte[] content = [.. Encoding.ASCII.GetBytes(kind), .. data];
        file.Write(content);
        BinaryPrimitives.WriteUInt32BigEndian(number, Checksum(content));
        file.Write(number);
    }

    private static uint Checksum(byte[] data)
    {
        // The CRC-32 that PNG uses, computed bit by bit from the lowest: it starts with all bits
        // set and is inverted at the end.
        var sum = uint.MaxValue;
        foreach (var value in data)
        {
            sum ^= value;
            for (var bit = 0; bit < 8; bit++)
                sum = (sum & 1) == 0 ? sum >> 1 : sum >> 1 ^ 0xEDB88320;
        }

        return ~sum;
    }
}

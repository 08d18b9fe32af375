using System.Runtime.InteropServices;
using NVorbis;

namespace Engine2D;

/// <summary>Decodes a clip incrementally to 16-bit samples. Safe on any thread.</summary>
internal sealed class ClipDecoder(string file, int channels, long size) : IDisposable
{
    private readonly VorbisReader _reader = new(file);
    private readonly float[] _part = new float[4096 * channels];
    private readonly long _size = size;
    private long _left = size;

    public bool IsAtEnd => _left == 0;

    /// <summary>Fills the buffer, up to the end of the clip, and returns the number of bytes written.</summary>
    public int Read(Span<byte> room)
    {
        var samples = MemoryMarshal.Cast<byte, short>(room[..(int)Math.Min(room.Length, _left)]);
        var filled = 0;
        while (filled < samples.Length && _reader.ReadSamples(_part, 0, Math.Min(_part.Length, samples.Length - filled)) is > 0 and var read)
        {
            for (var i = 0; i < read; i++)
                samples[filled + i] = (short)(Math.Clamp(_part[i], -1, 1) * short.MaxValue);
            filled += read;
        }

        var bytes = filled * sizeof(short);
        _left = filled < samples.Length ? 0 : _left - bytes;
        return bytes;
    }

    public void Rewind()
    {
        _reader.SeekTo(0);
        _left = _size;
    }

    public void Dispose() => _reader.Dispose();
}

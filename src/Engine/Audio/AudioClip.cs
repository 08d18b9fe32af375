using System.Buffers.Binary;

namespace Engine2D;

/// <summary>A sound or music file. It is only decoded when an audio device plays it.</summary>
public sealed class AudioClip
{
    private const int LongestPage = 65307;

    private readonly string _file;
    private readonly long _samples;

    private AudioClip(string file, int channels, int sampleRate, long samples) =>
        (_file, Channels, SampleRate, _samples) = (file, channels, sampleRate, samples);

    public string Name => Path.GetFileNameWithoutExtension(_file);

    /// <summary>Seconds at normal speed.</summary>
    public double Duration => (double)_samples / SampleRate;

    internal int Channels { get; }

    internal int SampleRate { get; }

    /// <summary>The decoded size in bytes.</summary>
    internal long Size => _samples * Channels * sizeof(short);

    /// <summary>Reads only the start and end of the file, which give its format and length.</summary>
    internal static AudioClip Load(string path)
    {
        using var file = File.OpenRead(ContentFolder.FullPath(path + ".ogg"));
        var head = new byte[58];
        var tail = new byte[Math.Min(file.Length, LongestPage)];
        if (file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false) < head.Length
            || !head.AsSpan().StartsWith("OggS"u8) || !head.AsSpan(28).StartsWith("\u0001vorbis"u8))
            throw new ContentException($"content/{path}.ogg is no OGG file with Vorbis sound.");

        file.Position = file.Length - tail.Length;
        file.ReadExactly(tail);
        var lastPage = tail.AsSpan(0, tail.Length - 10).LastIndexOf("OggS"u8);
        var samples = lastPage < 0 ? 0 : BinaryPrimitives.ReadInt64LittleEndian(tail.AsSpan(lastPage + 6));
        var (channels, sampleRate) = (head[39], BinaryPrimitives.ReadInt32LittleEndian(head.AsSpan(40)));
        if (channels is not (1 or 2) || sampleRate is < 8000 or > 48000 || samples <= 0)
            throw new ContentException($"content/{path}.ogg can't be played: it has {channels} channels, {sampleRate} samples a second and {samples} in all.");

        return new AudioClip(ContentFolder.FullPath(path + ".ogg"), channels, sampleRate, samples);
    }

    /// <summary>Decodes the whole clip to 16-bit samples. Safe on any thread.</summary>
    internal byte[] Decode()
    {
        using var decoder = OpenDecoder();
        var decoded = new byte[Size];
        decoder.Read(decoded);
        return decoded;
    }

    internal ClipDecoder OpenDecoder() => new(_file, Channels, Size);
}

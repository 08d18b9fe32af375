using System.Runtime.InteropServices;
using NVorbis;

namespace Tools.Voices;

/// <summary>Recorded sound on one channel.</summary>
internal sealed class Sound(float[] samples, int rate)
{
    private const double Loudness = 0.14;

    /// <summary>Below this share of the peak level, sound counts as silence.</summary>
    private const double Silence = 0.012;

    public double Seconds => (double)samples.Length / rate;

    public double Peak => samples.Length == 0 ? 0 : samples.Max(Math.Abs);

    /// <summary>The loudness of the parts that are not silent.</summary>
    public double Level
    {
        get
        {
            var parts = Levels(rate / 50);
            var loudest = parts.DefaultIfEmpty().Max();
            var heard = parts.Where(level => level > loudest * 0.1).ToArray();
            return heard.Length == 0 ? 0 : Math.Sqrt(heard.Average(static level => level * level));
        }
    }

    /// <summary>Reads a wave file of 16 bits on one channel, as the speech synthesis writes it.</summary>
    public static Sound ReadWave(string file)
    {
        var bytes = File.ReadAllBytes(file);
        var samples = MemoryMarshal.Cast<byte, short>(bytes.AsSpan(44));
        var sound = new float[samples.Length];
        for (var i = 0; i < sound.Length; i++)
            sound[i] = samples[i] / 32768f;
        return new Sound(sound, BitConverter.ToInt32(bytes, 24));
    }

    public static Sound ReadClip(string file)
    {
        using var reader = new VorbisReader(file);
        var samples = new float[reader.TotalSamples];
        for (int filled = 0, read; (read = reader.ReadSamples(samples, filled, samples.Length - filled)) > 0;)
            filled += read;
        return new Sound(samples, reader.SampleRate);
    }

    /// <summary>Writes the sound trimmed of silence and normalized. If encoding raises its peaks too far, the volume is lowered.</summary>
    public void WriteClip(string file)
    {
        var clip = Trim();
        for (var loudest = 0.8; ; loudest *= 0.85)
        {
            clip.Even(loudest).Pack(file);
            if (ReadClip(file).Peak < 0.97)
                return;
        }
    }

    private void Pack(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var bytes = MemoryMarshal.AsBytes<short>(samples.Select(static sample => (short)MathF.Round(sample * 32767)).ToArray()).ToArray();
        Programs.Run("oggenc", ["-Q", "-r", "-B", "16", "-C", "1", "-R", $"{rate}", "-q", "2", "--serial", "1", "-o", file, "-"], bytes);
    }

    private Sound Trim()
    {
        var step = rate / 100;
        var levels = Levels(step);
        var threshold = levels.Max() * Silence;
        var start = Math.Max(0, Array.FindIndex(levels, level => level > threshold) - 2) * step;
        var end = Math.Min(samples.Length, (Array.FindLastIndex(levels, level => level > threshold) + 5) * step);
        var kept = samples[start..end];
        for (var i = 0; i < step; i++)
        {
            kept[i] *= (float)i / step;
            kept[^(i + 1)] *= (float)i / step;
        }

        return new Sound(kept, rate);
    }

    private Sound Even(double loudestPeak)
    {
        var factor = (float)Math.Min(Loudness / Level, loudestPeak / Peak);
        return new Sound([.. samples.Select(sample => sample * factor)], rate);
    }

    private double[] Levels(int size) =>
        [.. samples.Chunk(size).Select(static part => Math.Sqrt(part.Average(static sample => (double)sample * sample)))];
}

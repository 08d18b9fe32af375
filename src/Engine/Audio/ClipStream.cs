using Microsoft.Xna.Framework.Audio;

namespace Engine2D;

/// <summary>Streams a long clip to the device, decoding a little ahead of playback.</summary>
internal sealed class ClipStream : IDisposable
{
    private const int PartsPerSecond = 2;

    /// <summary>Enough buffers to cover a slow scene load.</summary>
    private const int PartsAhead = 6;

    private readonly AudioClip _clip;
    private readonly byte[] _part;
    private ClipDecoder? _decoder;
    private bool _isDecoding;
    private bool _isOver;

    public ClipStream(AudioClip clip)
    {
        _clip = clip;
        _part = new byte[clip.SampleRate / PartsPerSecond * clip.Channels * sizeof(short)];
        Instance = new DynamicSoundEffectInstance(clip.SampleRate, (AudioChannels)clip.Channels);
        DecodePart();
    }

    public DynamicSoundEffectInstance Instance { get; }

    /// <summary>True once the clip has looped.</summary>
    public bool HasRepeated { get; private set; }

    /// <summary>Keeps the device's buffer queue filled; false once the last buffer has been played.</summary>
    public bool GoOn(bool loops)
    {
        if (_isDecoding || Instance.PendingBufferCount >= PartsAhead)
            return true;
        if (_decoder!.IsAtEnd && !loops)
            return Instance.PendingBufferCount > 0;

        DecodePart();
        return true;
    }

    public void Dispose()
    {
        _isOver = true;
        Instance.Dispose();
        if (!_isDecoding)
            _decoder?.Dispose();
    }

    private void DecodePart()
    {
        _isDecoding = true;
        MainThread.RunInBackground(Decode, Submit, Fail);
    }

    private int Decode()
    {
        _decoder ??= _clip.OpenDecoder();
        if (_decoder.IsAtEnd)
        {
            _decoder.Rewind();
            HasRepeated = true;
        }

        return _decoder.Read(_part);
    }

    private void Submit(int bytes)
    {
        _isDecoding = false;
        if (_isOver)
            _decoder!.Dispose();
        else if (bytes > 0)
            Instance.SubmitBuffer(_part, 0, bytes);
    }

    /// <summary>Logs the error and decodes no further, so that the rest of the clip is silent.</summary>
    private void Fail(Exception exception) => Log.Exception(exception, $"clip \"{_clip.Name}\"");
}

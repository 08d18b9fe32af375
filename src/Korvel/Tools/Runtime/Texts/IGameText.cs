namespace Tools;

public interface IHasText
{
    string GetText();
}

public interface IAudio
{
    AudioClip? Audio { get; }
}

public interface IKey
{
    string Key { get; }
}

/// <summary>A displayable text with optional audio.</summary>
public interface IGameText : IHasText, IAudio, IKey
{
    bool HasAudio();
}

/// <summary>A literal text that is its own key, used for anything that is in no dictionary.</summary>
public sealed class SimpleText(string text) : IGameText
{
    private readonly string _text = text;

    public bool HasAudio() => false;

    public string GetText() => _text;

    public AudioClip? Audio => null;

    public string Key => _text;
}

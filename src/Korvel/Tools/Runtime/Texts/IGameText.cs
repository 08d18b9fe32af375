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

/// <summary>A text that the game shows, which somebody may also say aloud.</summary>
public interface IGameText : IHasText, IAudio, IKey
{
    bool HasAudio();
}

/// <summary>A text that is its own key: it stands for whatever no dictionary holds.</summary>
public sealed class SimpleText(string text) : IGameText
{
    private readonly string _text = text;

    public bool HasAudio() => false;

    public string GetText() => _text;

    public AudioClip? Audio => null;

    public string Key => _text;
}

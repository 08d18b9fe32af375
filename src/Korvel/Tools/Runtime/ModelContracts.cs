namespace Tools;

/// <summary>Ascending or descending order.</summary>
public enum SortingOrder
{
    Asc = 0,
    Desc = 1,
}

// Interfaces that a model may implement. Each view asks the nearest model for the one it needs, and shows nothing if the model
// doesn't implement it.

public interface IText
{
    string? Text { get; }
}

public interface ITitle
{
    string? Title { get; }
}

public interface IDescription
{
    string? Description { get; }
}

public interface IName
{
    string? Name { get; }
}

public interface IHint
{
    string? Hint { get; }
}

public interface IMeaning
{
    string Meaning { get; }
}

public interface IImage
{
    Sprite? Image { get; }
}

public interface ISentenceAudio
{
    AudioClip? SentenceAudio { get; }
}

public interface IIndex
{
    int Index { get; }
}

public interface IRank
{
    int Rank { get; }
}

public interface IScore
{
    int Score { get; }
}

public interface ITag
{
    string Tag { get; }
}

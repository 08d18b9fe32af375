namespace Profanity;

/// <summary>The word lists of the <see cref="ProfanityFilter"/>: text files with one word a line.</summary>
public sealed class ProfanityFilterSources : DataAsset
{
    /// <summary>Content paths, including the file extension.</summary>
    [Authored] private string[] _sources = [];

    /// <summary>The text of each list, read from disk on every call.</summary>
    public string[] GetSources() => Array.ConvertAll(_sources, static source => File.ReadAllText(Assets.FileOf(source, static () => { })));
}

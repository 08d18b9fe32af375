using System.Text;
using Japanese;

namespace JapaneseCalligraphy;

/// <summary>The strokes of a set of characters. Its file has one record a line, and only the lines that are asked for are parsed.</summary>
public abstract class GraphicsCharacterData : DataAsset
{
    [Authored] private string _file = "";

    private readonly Dictionary<string, CharacterStrokes> _cache = [];
    private CharacterStrokes[]? _data;
    private byte[]? _lines;

    public int Size => _data?.Length ?? Lines.AsSpan().Count((byte)'\n');

    private byte[] Lines => _lines ??= _file.Length > 0 ? File.ReadAllBytes(Assets.FileOf(_file, Forget)) : [];

    /// <summary>Null if there is no stroke data for the character.</summary>
    public CharacterStrokes? Get(string character)
    {
        if (_cache.TryGetValue(character, out var known))
            return known;

        var found = _data != null ? Array.Find(_data, record => record.Character == character) : Read(character);
        if (found != null)
            _cache[character] = found;
        return found;
    }

    /// <summary>Uses these records in place of the file.</summary>
    public void SetData(CharacterStrokes[] data)
    {
        _data = data;
        _cache.Clear();
    }

    public virtual string[]? GetAllowedCharacters() => null;

    private CharacterStrokes? Read(string character)
    {
        var start = Lines.AsSpan().IndexOf(Encoding.UTF8.GetBytes($"{{\"character\":\"{character}\""));
        if (start < 0)
            return null;

        var rest = Lines.AsMemory(start);
        return CharacterStrokes.Parse(rest.Span.IndexOf((byte)'\n') is >= 0 and var length ? rest[..length] : rest);
    }

    private void Forget()
    {
        _lines = null;
        _cache.Clear();
    }
}

public sealed class GraphicsKanaData : GraphicsCharacterData
{
    public override string[] GetAllowedCharacters() =>
        [.. JapaneseConstants.HiranaganaList.Concat(JapaneseConstants.KatakanaList).Select(static kana => kana.ToString())];
}

public sealed class GraphicsKanjiData : GraphicsCharacterData;

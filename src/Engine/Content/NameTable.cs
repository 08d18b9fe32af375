using System.Text;

namespace Engine2D;

/// <summary>Content repeats the same short texts thousands of times; each is made once and then found again.</summary>
internal readonly struct NameTable()
{
    private const int Size = 1024;
    private const int LongestName = 32;

    private readonly string?[] _names = new string?[Size];

    public string Get(ReadOnlySpan<byte> text)
    {
        if (text.Length is 0 or > LongestName)
            return Encoding.UTF8.GetString(text);

        var hash = (uint)text.Length;
        foreach (var letter in text)
            hash = hash * 31 + letter;

        ref var name = ref _names[hash % Size];
        return name != null && Ascii.Equals(text, name) ? name : name = Encoding.UTF8.GetString(text);
    }
}

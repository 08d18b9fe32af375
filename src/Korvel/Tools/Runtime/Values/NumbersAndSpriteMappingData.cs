using System.Globalization;

namespace Tools;

/// <summary>Spells numbers with sprites.</summary>
public sealed class NumbersAndSpriteMappingData : DataAsset
{
    [Authored] private Sprite _minusSprite = null!;
    [Authored] private NumbersAndSprite[] _numbers = [];

    /// <summary>A minus for a negative number, then its digits from left to right.</summary>
    public List<Sprite> GetSprites(int number)
    {
        var sprites = new List<Sprite>();
        if (number < 0)
            sprites.Add(_minusSprite);
        foreach (var digit in Math.Abs((long)number).ToString(CultureInfo.InvariantCulture))
            sprites.Add(_numbers[digit - '0'].Sprite);
        return sprites;
    }
}

/// <summary>The sprite of a digit. Entries must be in order from 0 to 9; the number is only a label for authors.</summary>
public sealed record NumbersAndSprite(uint Number, Sprite Sprite);

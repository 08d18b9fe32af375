namespace Tools;

/// <summary>One sprite for each mastery level.</summary>
public sealed class MultipleSpritesData : DataAsset
{
    [Authored] private Sprite[] _sprites = [];

    public int N => _sprites.Length;

    public Sprite GetSprite(int masteryLevel) => _sprites[masteryLevel];
}

using TextTools;

/// <summary>How the stars look that battles give.</summary>
public sealed class BattleStarIconData : DataAsset
{
    [Authored] private IconPerLevel _goldIcon = null!;

    public Sprite? GetStarSprite() => _goldIcon.Icon;

    /// <summary>The star as a tag inside a text.</summary>
    public string GetStarEmojiString() => SpriteUtils.GetSprite(_goldIcon.EmojiName);

    public IconPerLevel GetIconGetIcon() => _goldIcon;

    public sealed record IconPerLevel(Sprite? Icon = null, string EmojiName = "");
}

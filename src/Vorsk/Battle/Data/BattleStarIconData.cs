using TextTools;

/// <summary>The icons of the stars that battles award.</summary>
public sealed class BattleStarIconData : DataAsset
{
    [Authored] private IconPerLevel _goldIcon = null!;

    public Sprite? GetStarSprite() => _goldIcon.Icon;

    /// <summary>The star as an inline sprite tag.</summary>
    public string GetStarEmojiString() => SpriteUtils.GetSprite(_goldIcon.EmojiName);

    public IconPerLevel GetIconGetIcon() => _goldIcon;

    public sealed record IconPerLevel(Sprite? Icon = null, string EmojiName = "");
}

/*
 * Describes one achievement as an authored asset: its key, sprites, texts and place in the list.
 * It holds no unlock state, so GetImage has to be told it by the caller, and IsSecret is a flag
 * that the list view acts on.
 */
using Tools;

namespace Achievements;

/// <summary>A goal that the player reaches once.</summary>
public interface IAchievement
{
    string Key { get; }

    Sprite? Image { get; }

    Sprite? NotUnlockedImage { get; }

    string Title { get; }

    string Description { get; }

    bool IsSecret { get; }

    int DisplayOrder { get; }
}

public class AchievementData : DataAsset, IAchievement
{
    /// <summary>
    /// Saved data and the platform know the achievement by this key, so changing it disconnects
    /// earlier unlocks.
    /// </summary>
    [Authored] private string _key = null!;
    [Authored] private Sprite? _image;
    [Authored] private Sprite? _notUnlockedImage;
    /// <summary>Hides the achievement's details until it is unlocked.</summary>
    [Authored] private bool _isSecret;
    [Authored] private int _displayOrder;
    [Authored] private GameText _title = new();
    [Authored] private GameText _description = new();

    public virtual string Key => _key;

    public virtual Sprite? Image => _image;

    public virtual Sprite? NotUnlockedImage => _notUnlockedImage;

    public virtual string Title => _title;

    public virtual string Description => _description;

    public virtual bool IsSecret => _isSecret;

    public virtual int DisplayOrder => _displayOrder;

    /// <summary>
    /// Null when the sprite for that state is not set.
    /// </summary>
    public Sprite? GetImage(bool isUnlocked) => isUnlocked ? _image : _notUnlockedImage;
}

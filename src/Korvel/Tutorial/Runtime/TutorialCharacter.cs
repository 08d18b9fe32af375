namespace Tutorial;

/// <summary>The speaker of a tutorial step.</summary>
public abstract class TutorialCharacter : DataAsset;

public sealed class SpriteBasedTutorialCharacter : TutorialCharacter
{
    [Authored] private Sprite _image = null!;

    public Sprite Image => _image;
}

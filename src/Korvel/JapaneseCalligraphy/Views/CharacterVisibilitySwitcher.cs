using Tools;

namespace JapaneseCalligraphy;

/// <summary>Syncs a bool with the character's visibility: each animation sets it to true, and setting it to false hides the character.</summary>
public sealed class CharacterVisibilitySwitcher : Component
{
    [Authored] private ReactiveBoolDataContainer _data = null!;

    protected override void OnEnabled()
    {
        var drawer = JapaneseCharacterDrawer.Instance;
        _data.SetValue(true);
        drawer.AnimateObservable.Where(static run => run.Index == 0).Subscribe(_ => _data.SetValue(true)).AddToEnabled(this);
        _data.Property.Where(static isVisible => !isVisible).Subscribe(_ => drawer.Hide()).AddToEnabled(this);
    }
}

/*
 * Shows a timed message with a picture and an optional sound for each skin element as it is
 * unlocked. It reacts to the unlock event of the saved data, which loading does not raise, so
 * elements restored from a save give no message.
 */
using MicroMessage;
using Tools;

namespace CharacterSkins;

/// <summary>Notifies the player of each unlocked skin element.</summary>
public sealed class SkinUnlockedFeedbackView : Component
{
    private const float DurationSec = 1.5f;

    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private GameText _unlockText = new();
    [Authored] private BodyElementsCategories _categories = null!;
    [Authored] private SkinsUnlockedSavedDataHolder _skinUnlockedSaveData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;
    /// <summary>The colour in which the element is shown.</summary>
    [Authored] private Color _elementColor = Color.White;

    protected override void OnCreated() => _skinUnlockedSaveData.OnSkinElementUnlocked.Subscribe(Tell).AddTo(this);

    /// <summary>
    /// Puts the name of the category, not of the element, in place of #VALUE. Without a category
    /// the replacement is null, which removes the marker.
    /// </summary>
    private void Tell(SkinElementData element) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(_unlockText.ToString().Replace("#VALUE", _categories.GetCategory(element.BodyElement)?.GetName().ToString()))
        .SetTextColor(_color)
        .SetImage(SkinColors.Paint(element.GetPreviewSprite(), _elementColor))
        .SetSound(_featureUnlockedSound)
        .Show(DurationSec);
}

/*
 * Follows the keyboard's script and switches its object to match.
 */
namespace Japanese.VirtualKeyboards;

/// <summary>Shows its object in one script only.</summary>
public sealed class KanaModeRelatedKeyDisplayer : Component
{
    [Authored] private bool _isKatakanaKey;

    /// <summary>
    /// Subscribed on creation, not in OnEnabled, so a hidden key still gets the change that shows
    /// it.
    /// </summary>
    protected override void OnCreated() => this.GetAbove<VirtualKeyboardKanaDataContainer>()!.IsKatakana
        .Subscribe(isKatakana => Object.SetActive(isKatakana == _isKatakanaKey))
        .AddTo(this);
}

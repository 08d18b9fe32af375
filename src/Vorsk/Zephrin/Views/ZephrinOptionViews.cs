/*
 * Connects the options of the kana game to ZephrinOptions and ZephrinPool. Each dropdown or toggle
 * is bound to one option, and StringOptionDropdown translates between the stored string and its
 * position in an array of values. The remaining views only listen: one swaps controls by the kana
 * selection, the others follow the size of the pool.
 */
using System.Globalization;
using TextTools;
using Tools;
using UITools;
using static Zephrin.ZephrinOptions;

namespace Zephrin.Views;

/// <summary>A dropdown whose authored labels map to the values of a <see cref="StringOption"/>.</summary>
/// <param name="indexOfUnknown">The index shown when the stored value is none of them.</param>
public abstract class StringOptionDropdown(StringOption option, string[] values, int indexOfUnknown) : ReactiveTMPDropdown
{
    /// <summary>
    /// Array.IndexOf gives -1 for a string that isn't in the array, and indexOfUnknown then takes
    /// its place. In the type dropdown a stored KanaType.Katakana gives 2.
    /// </summary>
    protected override ReadOnlyReactiveValue<int> ReactiveProperty =>
        option.Property.Derive(value => Array.IndexOf(values, value) is >= 0 and var index ? index : indexOfUnknown);

    /// <summary>
    /// Supplies no labels, as they are authored. Their order has to match that of the values, since
    /// only the index links the two.
    /// </summary>
    protected override string[] GetOptions() => [];

    protected override void SetValue(int value)
    {
        // An index outside the array, such as -1, leaves the stored option as it is.
        if (value >= 0 && value < values.Length)
            option.Value = values[value];
    }
}

/// <summary>
/// An unknown stored selection is shown as OnlyUnlocked, at index 0. The lookup itself doesn't
/// change the stored string.
/// </summary>
public sealed class ZephrinSelectionDropdown()
    : StringOptionDropdown(ZephrinOptions.Instance.KanaSelectionOption, [KanaSelection.OnlyUnlocked, KanaSelection.All, KanaSelection.Custom], indexOfUnknown: 0);

/// <summary>
/// With -1 an unknown type isn't passed off as one of the three entries.
/// </summary>
public sealed class ZephrinTypeDropdown() : StringOptionDropdown(ZephrinOptions.Instance.KanaTypeOption, [KanaType.All, KanaType.Hiragana, KanaType.Katakana], indexOfUnknown: -1);

public sealed class ZephrinDigramsCheckbox() : OptionToggle(ZephrinOptions.Instance.IncludeDigramsOption);

public sealed class ZephrinZenModeOptionToggle() : OptionToggle(ZephrinOptions.Instance.ZenMode);

/// <summary>For a custom kana selection, shows the button to its screen in place of the options that don't apply.</summary>
public sealed class ZephrinCustomSelectionButtonDisplayer : Component
{
    [Authored] private SceneObject _kanaTypeDropdown = null!;
    [Authored] private SceneObject _selectionButton = null!;
    [Authored] private SceneObject _includeDigramsObject = null!;

    protected override void OnStarted() => ZephrinOptions.Instance.KanaSelectionOption.Property.Subscribe(selection =>
    {
        var isCustom = selection == KanaSelection.Custom;
        _selectionButton.SetActive(isCustom);
        _kanaTypeDropdown.SetActive(!isCustom);
        _includeDigramsObject.SetActive(!isCustom);
    }).AddTo(this);
}

public sealed class ZephrinKanaNumberView : BasicText
{
    private const string LocaKey = "Zephrin/Options/KanaNumber";

    [Authored] private ZephrinPool _kanaPool = null!;

    /// <summary>
    /// The localized text has to contain #VALUE, which the pool size replaces; without it no number
    /// would appear.
    /// </summary>
    protected override void OnStarted() => _kanaPool.Property
        .Subscribe(pool => SetText(GameText.Parse(LocaKey).ToString().Replace("#VALUE", pool.Length.ToString(CultureInfo.InvariantCulture))))
        .AddTo(this);
}

/// <summary>Locks the start button while there is no kana to play with.</summary>
public sealed class ZephrinStartButtonSwitcher : Component
{
    [Authored] private SceneObject _startButton = null!;
    [Authored] private SceneObject _lockedStartButton = null!;
    [Authored] private ZephrinPool _kanaPool = null!;

    /// <summary>
    /// After each change of the pool exactly one of the two buttons is active.
    /// </summary>
    protected override void OnStarted() => _kanaPool.Property.Subscribe(pool =>
    {
        _startButton.SetActive(pool.Length > 0);
        _lockedStartButton.SetActive(pool.Length == 0);
    }).AddTo(this);
}

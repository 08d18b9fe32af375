/*
 * Binds toggles to options in both directions. EnableProperty gives the state that the option
 * implies, and SetEnabled writes the player's change back. Choice toggles compare the option with
 * their own number, so several can share one option, while the last toggle maps directly to a
 * bool.
 */
using Tools;
using UITools;

namespace TextTools;

/// <summary>One choice among several for an option; only switching it on changes anything.</summary>
public abstract class OptionChoiceToggle : ReactiveToggle
{
    protected abstract IntOption Option { get; }

    protected abstract int Choice { get; }

    protected sealed override ReadOnlyReactiveValue<bool> EnableProperty => Option.Property.Derive(value => value == Choice);

    protected sealed override void SetEnabled(bool isEnabled)
    {
        // Switching off writes nothing, because the option would have no other number to take; it
        // changes when another choice is switched on.
        if (isEnabled)
            Option.Value = Choice;
    }
}

public sealed class TextFontSizeOptionToggle : OptionChoiceToggle
{
    [Authored] private TextFontOptions.Size _size;

    protected override IntOption Option => TextFontOptions.Instance.FontSize;

    protected override int Choice => (int)_size;
}

public sealed class TextSpeedOptionToggle : OptionChoiceToggle
{
    [Authored] private TextSpeedOptions.Speed _speed;

    protected override IntOption Option => TextSpeedOptions.Instance.TextSpeed;

    protected override int Choice => (int)_speed;
}

/// <summary>Offers a number for an option, which is also its label.</summary>
public abstract class OptionNumberToggle(IntOption option) : OptionChoiceToggle
{
    [Authored] private int _value;
    [Authored] private Label _text = null!;

    protected override IntOption Option => option;

    protected override int Choice => _value;

    /// <summary>
    /// The label comes from the same number that is written to the option, so the two can't differ.
    /// </summary>
    protected override void OnStarted() => _text.Text = $"{_value}";
}

/// <summary>A toggle for one frame rate.</summary>
public sealed class FPSOptionToggle() : OptionNumberToggle(DisplayOptions.Instance.FPS);

/// <summary>
/// On means that animation is disabled. TextTyper reads the option when Type is called, so a page
/// that is being typed keeps its animation.
/// </summary>
public sealed class TextAnimationDisableOptionToggle : ReactiveToggle
{
    protected override ReadOnlyReactiveValue<bool> EnableProperty => TextAnimationOptions.Instance.TextAnimationDisabled.Property;

    protected override void SetEnabled(bool isEnabled) => TextAnimationOptions.Instance.TextAnimationDisabled.Value = isEnabled;
}

/*
 * Shows one of two icons beside an input, depending on its validation error. The base class
 * subscribes to the text and error that a subclass returns from FindInput, and Show turns each
 * pair into visibility, sprite and material. The subclasses only find the email or password
 * handler above them.
 */
using Tools;

namespace UITools;

/// <summary>Shows an icon for whether the typed input is valid; nothing until there is input to validate.</summary>
public abstract class IntegrityImageView : BasicImage
{
    [Authored] private Sprite _okImage = null!;
    [Authored] private Sprite _wrongImage = null!;
    [Authored] private Material? _okMaterial;
    [Authored] private Material? _wrongMaterial;

    /// <summary>The typed text and its validation error.</summary>
    protected abstract (ReadOnlyReactiveValue<string> Text, ReadOnlyReactiveValue<string> Error) FindInput();

    protected virtual bool ShowsSuccess => true;

    /// <summary>
    /// Runs FindInput again on each enable, because the subscription is tied to the enabled state.
    /// </summary>
    protected override void OnEnabled()
    {
        var (text, error) = FindInput();
        // Text and error are judged as a pair, since neither alone decides whether the icon shows.
        text.CombineLatest(error, static (text, error) => (text, error))
            .OncePerFrame()
            .Subscribe(input => Show(input.text, input.error))
            .AddToEnabled(this);
    }

    private void Show(string? text, string? error)
    {
        var isOk = string.IsNullOrEmpty(error);
        // Empty text hides the icon even if there is an error. With text, an error shows it, and
        // no error shows it only if ShowsSuccess is true.
        SetEnable(!string.IsNullOrEmpty(text) && (!isOk || ShowsSuccess));
        SetSprite(isOk ? _okImage : _wrongImage);
        SetMaterial(isOk ? _okMaterial : _wrongMaterial);
    }
}

public sealed class EmailIntegrityImageView : IntegrityImageView
{
    protected override (ReadOnlyReactiveValue<string> Text, ReadOnlyReactiveValue<string> Error) FindInput()
    {
        var input = this.GetAbove<IEmailInputHandler>()!;
        return (input.EmailProperty, input.EmailError);
    }
}

public sealed class PasswordIntegrityImageView : IntegrityImageView
{
    [Authored] private bool _dontShowSuccess;

    protected override bool ShowsSuccess => !_dontShowSuccess;

    protected override (ReadOnlyReactiveValue<string> Text, ReadOnlyReactiveValue<string> Error) FindInput()
    {
        var input = this.GetAbove<IPasswordInputHandler>()!;
        return (input.PasswordProperty, input.PasswordError);
    }
}

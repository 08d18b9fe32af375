using Japanese;
using MVVM;
using TextTools;
using Tools;
using UILineDrawing;
using UITools;

namespace JapaneseCalligraphy;

// Controls that replay, hide and step through the characters of a word.

public sealed class CharacterReplayAnimationButton : BasicButton
{
    [Authored] private float _speedMultiplier = 1;

    public override void ClickAction() => JapaneseCharacterDrawer.Instance.Animate(0, _speedMultiplier);
}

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

public sealed class WordCalligraphyNavigationButton : BasicButton
{
    [Authored] private bool _isNext;

    public override void ClickAction()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        if (_isNext)
            data.GoToNextCharacter();
        else
            data.GoToPreviousCharacter();
    }
}

/// <summary>Shows its content for a word of several characters.</summary>
public sealed class WordCalligraphyNavigationDisplayer : WidgetWithContent
{
    protected override void OnCreated()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        data.Changed.Subscribe(_ => Show(data.JapaneseCharacters.Count > 1)).AddTo(this);
    }
}

/// <summary>Shows the character that a navigation button leads to.</summary>
public sealed class WordCalligraphyNavigationText : BasicText
{
    [Authored] private bool _isNext;

    protected override void OnStarted()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        data.Changed.Subscribe(_ => SetText(data.JapaneseCharacters.Count > 1 ? data.GetCharacter(_isNext ? 1 : -1).Value : "")).AddTo(this);
    }
}

/// <summary>Shows all characters, with the selected one in a style of its own.</summary>
public sealed class WordCalligraphyText : BasicText
{
    protected override void OnStarted()
    {
        var data = this.GetAbove<WordCalligraphyDataContainer>()!;
        data.Changed
            .Subscribe(_ => SetText(string.Concat(data.JapaneseCharacters.Select((character, i) =>
                i == data.Index.Value && data.JapaneseCharacters.Count > 1 ? character.Value.WithStyle("Selected") : character.Value))))
            .AddTo(this);
    }
}

/// <summary>Steps once through the parent's word, shortly after each character is drawn, unless the player navigates manually.</summary>
public sealed class WordCalligraphyAutoAdvancer : Component
{
    [Authored] private StrokeImageView _view = null!;
    [Authored] private float _pauseSec = 0.8f;

    private WordCalligraphyDataContainer _data = null!;
    private int _expectedIndex;
    private double _turnsAt = double.PositiveInfinity;

    protected override void OnEnabled()
    {
        var drawer = JapaneseCharacterDrawer.Instance;
        _data = this.GetAbove<WordCalligraphyDataContainer>()!;
        _data.JapaneseCharacters.ReactiveCount.Subscribe(_ => _expectedIndex = 0).AddToEnabled(this);
        _data.Index.Where(index => index != _expectedIndex).Subscribe(_ => _expectedIndex = -1).AddToEnabled(this);
        drawer.AnimateObservable
            .Subscribe(run => _turnsAt = run.Index == drawer.Displayers.Count && _view.IsFront ? Time.Unscaled + _pauseSec : double.PositiveInfinity)
            .AddToEnabled(this);
    }

    protected override void OnUpdate()
    {
        if (Time.Unscaled < _turnsAt || _expectedIndex < 0 || _expectedIndex >= _data.JapaneseCharacters.Count - 1)
            return;

        _expectedIndex++;
        _data.GoToNextCharacter();
    }
}

/// <summary>Clears the player's tracing when the character is hidden, so that it can be written from memory.</summary>
public sealed class ClearLineDrawerOnCharacterHidden : Component
{
    [Authored] private ReactiveBoolDataContainer _boolReactiveData = null!;

    protected override void OnStarted() =>
        _boolReactiveData.Property.Where(static isVisible => !isVisible).Subscribe(_ => this.Get<UILineDrawer>()!.Clear()).AddTo(this);
}

public sealed class ClearLineDrawerOnCharacterSelection : Component
{
    protected override void OnStarted() => this.ListenAbove<JapaneseCharacter>().Subscribe(_ => this.Get<UILineDrawer>()!.Clear()).AddTo(this);
}

/// <summary>Opens the calligraphy screen for the character in the nearest parent container.</summary>
public sealed class OpenCharacterCalligraphyButton : OpenCalligraphyButton
{
    protected override CalligraphyCharactersWithIndex? GetCharacters() =>
        this.ListenAbove<JapaneseCharacter>().Value is { } character ? new([character], 0) : null;
}

public sealed class GraphicCharacterControlPointsToggle : BasicToggle
{
    protected override void OnEnabled() => OnValueChanged(Toggle.IsOn);

    protected override void OnDisabled() => OnValueChanged(false);

    protected override void OnValueChanged(bool isEnabled) => JapaneseCharacterDrawer.Instance?.ShowControlPoints(isEnabled);
}

/// <summary>Moves a dropdown to its next or previous entry, wrapping around.</summary>
public sealed class GraphicsCharacterDebugNavigationButton : BasicButton
{
    [Authored] private Dropdown _dropdown = null!;
    [Authored] private bool _isNext;

    public override void ClickAction() => _dropdown.Value = (_dropdown.Value + (_isNext ? 1 : -1) + _dropdown.Options.Count) % _dropdown.Options.Count;
}

using Tools;

namespace UITools;

// Buttons that do one fixed thing.

public sealed class BoolDataSetterButton : BasicButton
{
    [Authored] private bool _value;

    private ReactiveBoolDataContainer _data = null!;

    public override void ClickAction() => _data.SetValue(_value);

    protected override void OnCreated() => _data = this.GetAbove<ReactiveBoolDataContainer>()!;
}

public sealed class CloseWidgetButton : BasicButton
{
    [Authored] private SceneObject _objectToClose = null!;

    public override void ClickAction() => _objectToClose.SetActive(false);
}

/// <summary>Switches off the whole canvas that it lies on.</summary>
public sealed class DisableCanvasParentButton : BasicButton
{
    private Canvas _canvas = null!;

    public override void ClickAction() => _canvas.Object.SetActive(false);

    protected override void OnCreated() => _canvas = this.GetAbove<Canvas>()!;
}

public sealed class ExitGameButton : BasicButton
{
    /// <summary>True to announce the end only, so that others may finish their work first.</summary>
    [Authored] private bool _onlyNotify;

    public override void ClickAction() => Utils.ExitGame(_onlyNotify);
}

/// <summary>Says the text of its nearest container aloud.</summary>
public sealed class GameTextAudioButton : BasicButton
{
    private GameTextDataContainer _data = null!;
    private AudioSource _source = null!;

    public override void ClickAction()
    {
        if (_data.Value?.Audio is { } clip)
            _source.PlayIfPossible(clip, volume: 1, stopCurrent: true);
    }

    protected override void OnCreated()
    {
        _data = this.GetAbove<GameTextDataContainer>()!;
        _source = this.GetAbove<AudioSource>()!;
    }
}

public sealed class OpenUrlButton : BasicButton
{
    [Authored] private string _url = "";

    public override void ClickAction() => OpenURL();

    public void OpenURL() => Links.Open(_url);
}

/// <summary>Leads testers of a beta to another page than everybody else.</summary>
public sealed class OpenUrlBetaDependantButton : BasicButton
{
    [Authored] private string _url = "";
    [Authored] private string _betaUrl = "";

    public override void ClickAction() => OpenURL();

    public void OpenURL() => Links.Open(GetUrl());

    public string GetUrl() => Utils.IsBeta() ? _betaUrl : _url;
}

/// <summary>Shuffles the objects among which it stands.</summary>
public sealed class RandomSwapButton : BasicButton
{
    [Authored] private bool _exceptSelf = true;
    [Authored] private bool _disable;

    public override void ClickAction()
    {
        if (_disable)
            return;

        var randomizer = this.GetAbove<ChildrenOrderRandomizer>()!;
        if (_exceptSelf)
            randomizer.RandomizeExcept(Object);
        else
            randomizer.Randomize();
    }
}

/// <summary>Opens a letter in the device's mail program.</summary>
public sealed class SendEmailButton : BasicButton
{
    [Authored] private string _destinationEmail = "";
    [Authored] private string _defaultSubject = "";
    [Authored] private string _defaultBody = "";

    public override void ClickAction() => OpenMailApp();

    public void OpenMailApp() => Utils.SendEmail(_destinationEmail, _defaultSubject, _defaultBody);
}

/// <summary>Starts the process above it, whenever that is possible.</summary>
public sealed class ProcessButton : BasicButton
{
    private IProcessor _data = null!;

    public override void ClickAction() => _data.Process();

    protected override void OnCreated() => _data = this.GetAbove<IProcessor>()!;

    protected override void OnEnabled() => _data.IsProcessAvailable.Subscribe(Enable).AddToEnabled(this);
}

using System.Globalization;
using MicroMessage;
using TextTools;
using Tools;
using Tooltips;
using UITools;

/// <summary>Announces an earned stamp with a toast.</summary>
public sealed class HankoUnlockFeedbackView : Component
{
    private const float DurationSec = 1.5f;

    [Authored] private MicroMessageBlueprint _microMessage = null!;
    [Authored] private HankoSavedDataHolder _savedData = null!;
    [Authored] private GameSound? _featureUnlockedSound;
    [Authored] private Color _color;

    protected override void OnStarted() => _savedData.OnHankoUnlocked.Subscribe(Tell).AddTo(this);

    private void Tell(HankoData hanko) => MicroMessageManager.Instance.Create(_microMessage)
        .SetText(GameText.Parse("Hanko/Unlock"))
        .SetTextColor(_color)
        .SetImage(hanko.Image)
        .SetSound(_featureUnlockedSound)
        .Show(DurationSec);
}

public sealed class HankoUnlockedCountTextView : BasicText
{
    [Authored] private HankoSavedDataHolder _savedData = null!;

    protected override void OnEnabled() => SetText(_savedData.Count.ToString(CultureInfo.InvariantCulture));
}

/// <summary>Adds one copy of a template for each stamp, and gives it the stamp as its model.</summary>
public sealed class HankoListView : Component
{
    [Authored] private HankoDataList _hankos = null!;
    [Authored] private Template _slot = null!;

    protected override void OnStarted()
    {
        foreach (var hanko in _hankos.Value)
            _slot.Copy(Object).Get<ModelContainer>()!.SetValue(hanko);
    }
}

/// <summary>Shows a stamp once it is earned, and an empty slot until then. Without an authored stamp it uses its model's.</summary>
public sealed class HankoUnlockedDisplayView : Component
{
    [Authored] private HankoData? _hanko;
    [Authored] private HankoSavedDataHolder _hankoSavedData = null!;
    [Authored] private SceneObject _lockedObject = null!;
    [Authored] private Image _hankoImage = null!;
    [Authored] private Label? _prefectureName;

    protected override void OnEnabled()
    {
        if (_hanko != null)
            Show(_hanko);
        else
            this.ListenClosestModel<HankoData>().WhereNotNull().Subscribe(Show).AddToEnabled(this);
    }

    private void Show(HankoData hanko)
    {
        var isEarned = _hankoSavedData.IsUnlocked(hanko);
        (_hankoImage.Sprite, _hankoImage.Enabled) = (hanko.Image, isEarned);
        _lockedObject.SetActive(!isEarned);
        _prefectureName?.Text = hanko.PrefectureName;
    }
}

/// <summary>Describes a stamp in a tooltip. Without an authored stamp it takes that of its model.</summary>
public sealed class HankoTooltipOpenerButton : BasicButton
{
    [Authored] private TooltipBlueprint _tooltip = null!;
    [Authored] private HankoSavedDataHolder _savedData = null!;
    [Authored] private HankoData? _hanko;

    public override void ClickAction() => TooltipManager.Instance.Create(_tooltip)
        .SetText(_savedData.Describe(_hanko ?? this.GetModel<HankoData>()!))
        .SetClickPosition(Rect.ToWorld(Rect.Area.Center))
        .SetVerticalOffset(Rect.Size.Y / 2)
        .Show();
}

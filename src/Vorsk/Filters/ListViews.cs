using Localization;
using TextTools;
using Tools;
using UITools;

// Base classes of the views that show how many items a filtered list has.

public abstract class ResultCountView : BasicText
{
    protected abstract Observable<int> Count { get; }

    protected override void OnStarted() => Count
        .Subscribe(count => SetText(new LocalizedString("Basic/ResultWithValue").Replace("#VALUE", $"{count}")))
        .AddTo(this);
}

/// <summary>Shows its content while the list is empty, with one text for no search result and another for nothing discovered yet.</summary>
public abstract class EmptyListView : WidgetWithContent
{
    [Authored] private Label _text = null!;
    [Authored] private GameText _nothingKnown = new();
    [Authored] private GameText _nothingFound = new();

    protected abstract Observable<int> Count { get; }

    protected abstract bool IsAnyKnown { get; }

    protected override void OnEnabled() => Count.Subscribe(count =>
    {
        Show(count == 0);
        if (count == 0)
            _text.Text = IsAnyKnown ? _nothingFound : _nothingKnown;
    }).AddToEnabled(this);
}

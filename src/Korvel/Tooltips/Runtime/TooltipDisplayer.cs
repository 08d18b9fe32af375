using UIFlow;

namespace Tooltips;

/// <summary>Keeps one object for each kind of tooltip. A new tooltip closes all others, unless it is a sub-tooltip.</summary>
public sealed class TooltipDisplayer : Component
{
    private readonly Subject<TooltipModel> _onTooltipOpened = new();
    private readonly Dictionary<TooltipBlueprint, SceneObject> _tooltipsPool = [];
    private readonly List<TooltipData> _currentTooltips = [];

    public Observable<TooltipModel> TooltipOpenedObservable => _onTooltipOpened;

    public SceneObject Show(TooltipBuilder builder)
    {
        CloseCurrentTooltipsIfNeeded(builder);
        var (tooltip, model) = (CreateIfNeeded(builder.Blueprint), builder.Model);
        After.Frames(2).Subscribe(_ => Open(tooltip, model)).AddTo(this);
        _onTooltipOpened.OnNext(model);

        var shown = new TooltipData(tooltip, builder.Blueprint);
        if (!_currentTooltips.Contains(shown))
            _currentTooltips.Add(shown);
        return tooltip;
    }

    public void CloseCurrentTooltipsIfNeeded(TooltipBuilder builder)
    {
        if (!builder.Model.IsSubTooltip)
            CloseAll();
    }

    public void CloseAll()
    {
        foreach (var shown in _currentTooltips)
            ScreenOf(shown.TooltipObject).CloseAlone();
    }

    public SceneObject CreateIfNeeded(TooltipBlueprint blueprint)
    {
        if (!_tooltipsPool.TryGetValue(blueprint, out var tooltip))
            _tooltipsPool[blueprint] = tooltip = blueprint.GetPrefab().Copy(Object);
        return tooltip;
    }

    /// <summary>Kinds of tooltips may share a screen; only the one that is asked for appears with it.</summary>
    private void Open(SceneObject tooltip, TooltipModel model)
    {
        foreach (var pooled in _tooltipsPool.Values)
            if (ScreenOf(pooled) == ScreenOf(tooltip))
                pooled.SetActive(pooled == tooltip);
        tooltip.Get<TooltipModelContainer>()!.SetValue(model);
        ScreenOf(tooltip).Open();
    }

    private static UIScreen ScreenOf(SceneObject tooltip) => tooltip.Get<UIScreenDisplayer>()!.Screen;

    /// <summary>A tooltip that was shown.</summary>
    public sealed record TooltipData(SceneObject TooltipObject, TooltipBlueprint Blueprint);
}

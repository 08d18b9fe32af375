using InputSystemTools;
using TextTools;
using Tools;

namespace Tooltips;

/// <summary>The entry point for tooltips: <c>TooltipManager.Instance.Create(blueprint).SetText("…").Show()</c>.</summary>
public sealed class TooltipManager : MonoSingleton<TooltipManager>
{
    private TooltipDisplayer? _displayer;

    public Observable<TooltipModel> TooltipOpenedObservable => Displayer.TooltipOpenedObservable;

    private TooltipDisplayer Displayer => _displayer ??= Object.AddComponent<TooltipDisplayer>();

    /// <summary>Starts building a tooltip at the pointer, or at the focused widget during key navigation.</summary>
    public TooltipBuilder Create(TooltipBlueprint blueprint) => Create(
        blueprint, Focus.IsByKeys && Focus.Selected is { } selected ? selected.Rect.GetRealCenterWorldPosition() : InputUtils.GetMouseUIPosition());

    /// <summary>Starts building a tooltip for a link that was activated by pointer or by keys.</summary>
    public TooltipBuilder Create(TooltipBlueprint blueprint, TMPLinkClickInfo click) =>
        Create(blueprint, click.IsByKeys ? click.Position + new Vector2(click.Width / 2, 0) : InputUtils.GetMouseUIPosition());

    public void CloseAll() => _displayer?.CloseAll();

    private TooltipBuilder Create(TooltipBlueprint blueprint, Vector2 position) => new(Displayer, blueprint, new TooltipModel(position));
}

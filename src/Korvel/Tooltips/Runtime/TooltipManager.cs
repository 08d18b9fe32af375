using InputSystemTools;
using Tools;

namespace Tooltips;

/// <summary>Where every tooltip begins: <c>TooltipManager.Instance.Create(blueprint).SetText("…").Show()</c>.</summary>
public sealed class TooltipManager : MonoSingleton<TooltipManager>
{
    private TooltipDisplayer? _displayer;

    public Observable<TooltipModel> TooltipOpenedObservable => Displayer.TooltipOpenedObservable;

    private TooltipDisplayer Displayer => _displayer ??= Object.AddComponent<TooltipDisplayer>();

    /// <summary>Begins a tooltip for what the player points at.</summary>
    public TooltipBuilder Create(TooltipBlueprint blueprint) =>
        new(Displayer, blueprint, new TooltipModel(InputUtils.GetMouseUIPosition()));
}

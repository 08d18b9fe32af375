using Tools;

namespace MicroMessage;

/// <summary>Where every toast begins: <c>MicroMessageManager.Instance.Create(blueprint).SetText("…").SetTextColor(color).Show(2)</c>.</summary>
public sealed class MicroMessageManager : MonoSingleton<MicroMessageManager>
{
    private MicroMessageDisplayer? _displayer;

    private MicroMessageDisplayer Displayer => _displayer ??= Object.AddComponent<MicroMessageDisplayer>();

    public MicroMessageBuilder Create(MicroMessageBlueprint blueprint)
    {
        Object.Layer = blueprint.GetPrefab().Layer;
        return new MicroMessageBuilder(Displayer, blueprint);
    }

    /// <summary>Forgets all toasts that wait; the one on screen stays.</summary>
    public void ClearQueue() => Displayer.ClearQueue();
}

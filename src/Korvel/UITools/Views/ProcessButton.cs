using Tools;

namespace UITools;

/// <summary>Starts the parent <see cref="IProcessor"/>, when that is possible.</summary>
public sealed class ProcessButton : BasicButton
{
    private IProcessor _data = null!;

    public override void ClickAction() => _data.Process();

    protected override void OnCreated() => _data = this.GetAbove<IProcessor>()!;

    protected override void OnEnabled() => _data.IsProcessAvailable.Subscribe(Enable).AddToEnabled(this);
}

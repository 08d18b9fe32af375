using InputSystemTools;
using Tools;
using Tools2D;

/// <summary>Whoever clicks on the ground wants to walk there. The first click says so, unless the player has decided in the options.</summary>
public sealed class FirstClickToMove : Component
{
    protected override void OnUpdate()
    {
        var option = WalkOptions.Instance.ClickToMoveEnabled;
        if (InputUtils.GetMouseButtonDown() && !InputUtils.IsPointerOverUIGameObject() && !BoolOption.Exists(option.Key))
            option.Value = true;
    }
}

using Tools;

namespace Dialogue;

/// <summary>Shows texts when it is triggered.</summary>
public sealed class TextInfoDialogueStarter : Component, ITriggerable
{
    [Authored] private GameText[] _texts = [];

    public void Trigger(SceneObject? source = null) => DialogueManager.Instance.DisplayTextInfo(_texts);
}

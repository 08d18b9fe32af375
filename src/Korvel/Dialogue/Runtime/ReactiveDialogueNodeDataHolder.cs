using Tools;

namespace Dialogue;

/// <summary>A shared variable that holds a dialogue node, such as the current one.</summary>
public sealed class ReactiveDialogueNodeDataHolder : ReactiveVariable<DialogueNodeData?>;

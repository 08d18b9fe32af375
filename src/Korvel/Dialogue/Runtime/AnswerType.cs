namespace Dialogue;

/// <summary>Identifies how a node is answered. Each <see cref="Views.DialogueAnswerView"/> handles only the nodes of its own type.</summary>
public sealed class AnswerType : DataAsset;

namespace Dialogue;

/// <summary>An object that has an associated dialogue.</summary>
public interface IWithDialogue
{
    DialogueNodeData? Dialogue { get; }
}

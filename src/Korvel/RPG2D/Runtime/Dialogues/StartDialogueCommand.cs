using DevConsole;
using Dialogue;
using Tools;
using UIFlow;

namespace RPG2D;

/// <summary>Starts a dialogue by the name of its node.</summary>
public sealed class StartDialogueCommand : CatalogCommand<DialogueNodeData>
{
    private const string RandomDialogue = "random";

    [Authored] private DialogueNodeData[] _dialoguesTested = [];
    [Authored] private NPCData _dummyNPC = null!;
    [Authored] private UIScreen _devConsoleScreen = null!;

    public override string Help =>
        "Start a dialogue with the corresponding tag.\n"
        + $"{CommandWord} random will start a random dialogue.\n"
        + $"{CommandWord} dialogeName will start the corresponding dialogue.\n"
        + $"To check the list of possible dialogues do: {CommandWord} {ListArg}\n";

    protected override (string Kind, IEnumerable<string> Keys) Listing => ("dialogues", _dialoguesTested.Select(static node => node.Name));

    /// <summary>
    /// Apply uses the manager without a null check, so it relies on this condition.
    /// </summary>
    protected override bool IsPossible(string[] args) => NPCDialogueManager.Instance != null;

    /// <summary>
    /// The random key is tested first, so a node with that same name can't be picked by name.
    /// </summary>
    protected override DialogueNodeData? Find(string key) =>
        key == RandomDialogue ? _dialoguesTested.PickOneRandomElement() : Array.Find(_dialoguesTested, node => node.Name == key);

    protected override void Apply(DialogueNodeData element, string[] args)
    {
        _devConsoleScreen.Close();
        NPCDialogueManager.Instance.StartDialogueWithNPC(element, _dummyNPC);
    }
}

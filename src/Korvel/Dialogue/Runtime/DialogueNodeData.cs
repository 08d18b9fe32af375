using Tools;

namespace Dialogue;

/// <summary>What somebody says in one go, and how the player may answer. The answers lead to further nodes.</summary>
public sealed class DialogueNodeData : DataAsset
{
    [Authored] private GameText[] _texts = [];
    [Authored] private AnswerType? _answerType;
    [Authored] private bool _randomizeAnswersOrder;
    [Authored] private DialogueAnswer[] _answers = [];

    public int NText => _texts.SafeCount();

    public int NAnswers => _answers.SafeCount();

    public AnswerType? AnswerType => _answerType;

    /// <summary>True when the player has to answer. A node whose answer just leads on asks nothing.</summary>
    public bool IsQuestion => _answerType != null && NAnswers > 0;

    /// <summary>A node that lives only as long as it is shown, for texts that nobody answers.</summary>
    public static DialogueNodeData FromGameTexts(GameText[] texts) => new() { _texts = texts };

    public GameText GetText(int index) => _texts[index];

    public GameText[] GetTexts() => _texts;

    /// <summary>The answers as they are authored, or in another order each time.</summary>
    public DialogueAnswer[] GetAnswers()
    {
        if (!_randomizeAnswersOrder)
            return _answers;

        var mixed = _answers.ToArray();
        mixed.Shuffle();
        return mixed;
    }

    /// <summary>True when the node is this one or can be reached from it.</summary>
    public bool ContainsNode(DialogueNodeData node) => ContainsNode(node, []);

    public override string ToString() => Name;

    private bool ContainsNode(DialogueNodeData node, HashSet<DialogueNodeData> visited)
    {
        if (this == node)
            return true;

        foreach (var answer in _answers ?? [])
            if (Leads(answer.GetNextDialogue(DialogueAnswerStatus.Default)) || Leads(answer.GetSecondaryDialogue()))
                return true;

        return false;

        bool Leads(DialogueNodeData? next) => next != null && visited.Add(next) && next.ContainsNode(node, visited);
    }
}

/// <summary>A node that the whole game shares by reference, such as the one that is spoken now.</summary>
public sealed class ReactiveDialogueNodeDataHolder : ReactiveVariable<DialogueNodeData?>;

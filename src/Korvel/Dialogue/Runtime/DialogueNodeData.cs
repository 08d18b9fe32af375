using Tools;

namespace Dialogue;

/// <summary>One node of a dialogue: the speaker's texts and the player's possible answers, which lead to further nodes.</summary>
public sealed class DialogueNodeData : DataAsset
{
    [Authored] private GameText[] _texts = [];
    [Authored] private AnswerType? _answerType;
    [Authored] private bool _randomizeAnswersOrder;
    [Authored] private DialogueAnswer[] _answers = [];

    public int NText => _texts.SafeCount();

    public int NAnswers => _answers.SafeCount();

    public AnswerType? AnswerType => _answerType;

    /// <summary>True if the player has to answer. A node without an answer type uses its answer only as a link to the next node.</summary>
    public bool IsQuestion => _answerType != null && NAnswers > 0;

    /// <summary>Creates a temporary node with texts and no answers.</summary>
    public static DialogueNodeData FromGameTexts(GameText[] texts) => new() { _texts = texts };

    public GameText GetText(int index) => _texts[index];

    public GameText[] GetTexts() => _texts;

    /// <summary>The answers in authored order, or shuffled on each call if the node asks for it.</summary>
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

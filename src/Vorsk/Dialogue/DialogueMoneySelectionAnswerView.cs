using Dialogue;
using Dialogue.Views;

/// <summary>Shows the coins and notes for nodes that are answered with money.</summary>
public sealed class DialogueMoneySelectionAnswerView : DialogueAnswerView
{
    [Authored] private AnswerType _answerType = null!;

    protected override void Hide() => Object.SetActive(false);

    protected override void Show(DialogueNodeData node, bool isSameText)
    {
        if (node.AnswerType != _answerType)
            return;

        this.Get<MoneyToPayInDialogueDataContainer>()!.Init(node.GetAnswers()[0]);
        Object.SetActive(true);
    }
}

/*
 * Prepares the sentence puzzle when a node of its answer type is shown. The node's first answer
 * goes into a DialogueAnswerDataContainer, the type from which DialogueAnswerByBlockResultChecker
 * takes what it judges, and its text supplies both the blocks and the audio. Show ignores nodes of
 * other types.
 */
using Dialogue;
using Dialogue.Views;
using Tools;

/// <summary>Shows the blocks for nodes that are answered by ordering a sentence. Placed blocks stay when the same text is shown again.</summary>
public sealed class DialoguePutSentenceInOrderAnswerView : DialogueAnswerView, ISentenceAudio
{
    [Authored] private AnswerType _sentenceByBlockType = null!;
    [Authored] private AnswerByBlocksDataContainer _putSentenceInOrderData = null!;

    private readonly Dictionary<GameText, JapaneseSentence?> _sentenceCache = [];
    private GameText? _answerText;

    public AudioClip? SentenceAudio => _answerText?.Audio;

    protected override void Hide() => Object.SetActive(false);

    protected override void Show(DialogueNodeData node, bool isSameText)
    {
        if (node.AnswerType != _sentenceByBlockType)
            return;

        var answer = node.GetAnswers()[0];
        this.Get<DialogueAnswerDataContainer>()!.SetValue(answer);
        Object.SetActive(true);

        _answerText = answer.GetGameText();
        // Null is cached too, so a text without a sentence is asked for one only once.
        if (!_sentenceCache.TryGetValue(_answerText, out var sentence))
            _sentenceCache[_answerText] = sentence = _answerText.GetSentenceByBlock();
        // With the same text, 2 of 5 placed blocks are kept, while 5 of 5 start over.
        if (sentence != null && (!isSameText || _putSentenceInOrderData.AreAllBlocksInResult()))
            _putSentenceInOrderData.Init(sentence);
    }
}

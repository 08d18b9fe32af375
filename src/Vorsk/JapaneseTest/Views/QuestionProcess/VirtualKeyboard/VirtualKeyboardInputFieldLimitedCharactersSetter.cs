/*
 * Draws the typed text into a pool of cells that only grows; cells that are not needed are hidden,
 * not destroyed. While the component is enabled, a change of MarkedPlaces resets the row to an
 * empty text, and a change of text or caret redraws it. The two feedback methods replace the
 * second subscription with one that skips the current input, then paint the result colours over
 * the cells. The next change of text or caret therefore brings the normal drawing back.
 */
using InputSystemTools;
using Tools;

/// <summary>Shows the typed text in a row of cells, one for each character of the answer, and marks mistakes there.</summary>
public sealed class VirtualKeyboardInputFieldLimitedCharactersSetter : Component
{
    /// <summary>The number of cells for an answer of any length.</summary>
    private const int MaxChars = 18;

    private const char MissingChar = 'x';

    [Authored] private Color _defaultColor = Color.Black;
    [Authored] private Template _cell = null!;
    [Authored] private SceneObject _container = null!;
    [Authored] private VirtualKeyboardInputData _inputData = null!;
    [Authored] private bool _enableCaret = true;

    private readonly SerialDisposable _disposable = new();
    private readonly SerialDisposable _inputElementDisposable = new();
    private readonly List<ModelContainer> _instantiatedElements = [];

    /// <summary>
    /// When true, the row gives no clue to the answer's length: empty cells after the first are
    /// hidden, underlines are transparent, and the caret is drawn behind a character instead of in
    /// front of a cell.
    /// </summary>
    public bool ShouldHideBlocksNumber() => GameOptions.Instance.HideNumberOfCharactersInputClue.Value;

    /// <summary>
    /// OnEnabled subscribes this to MarkedPlaces, not to CharLimit, so the number given here is
    /// only the least number of cells to create. OnInputValueChanged works out how many are shown.
    /// </summary>
    public void OnInputCharLimitChanged(int nCharLimit)
    {
        InstantiateElementsIfNeeded(nCharLimit);
        HideAll();
        OnInputValueChanged("", _inputData.CaretPosition.Value);
    }

    public void OnInputValueChanged(string input, int caretPosition)
    {
        // With a limit above zero, the row is as long as the text, but within MarkedPlaces and the
        // limit: for 4 places and a limit of 6, texts of 2, 5 and 8 characters give 4, 5 and 6
        // cells. MarkedPlaces must not exceed the limit, or Math.Clamp throws.
        var limit = _inputData.CharLimit.Value is > 0 and var chars ? Math.Clamp(input.Length, _inputData.MarkedPlaces.Value, chars) : MaxChars;
        var hidesNumber = ShouldHideBlocksNumber();
        InstantiateElementsIfNeeded(limit);
        HideAll(from: limit);
        for (var i = 0; i < limit; i++)
        {
            var hasFrontCaret = _enableCaret && !hidesNumber && i == caretPosition;
            // With the number hidden, there is no empty cell to carry the caret at the end of the
            // text, so it goes behind the character before it: position 3 marks cell 2. An empty
            // text has no such character, and cell 0 takes the caret.
            var hasBackCaret = _enableCaret && hidesNumber && (i == caretPosition - 1 || (input.Length == 0 && i == 0));
            if (i < input.Length)
                SetCharacter(input[i], i, hasFrontCaret, hasBackCaret, _defaultColor, hasUnderline: !hidesNumber);
            else if (i == 0 || !hidesNumber)
                SetElement(i, CreateEmptyChar(hasFrontCaret, hasBackCaret, _defaultColor, hasUnderline: !hidesNumber));
            else
                _instantiatedElements[i].Object.SetActive(false);
        }
    }

    public void DisplayCorrectAnswerFeedback(string answer)
    {
        FollowInput(isCorrecting: true);
        // Cells beyond the answer may still be visible from the typing.
        HideAll(from: answer.Length);
        for (var i = 0; i < answer.Length; i++)
            SetCharacter(answer[i], i, false, false, ColorConstants.CorrectColor, hasUnderline: true);
    }

    /// <summary>Compares the answers character by character.</summary>
    public void DisplayWrongAnswerFeedback(string answer, string correctAnswer)
    {
        FollowInput(isCorrecting: true);
        for (var i = 0; i < Math.Max(answer.Length, correctAnswer.Length); i++)
        {
            // A place that only one of the texts has counts as wrong: "abc" against "abcd" gives
            // three correct cells and an 'x' in the wrong colour.
            var isRight = i < answer.Length && i < correctAnswer.Length && answer[i] == correctAnswer[i];
            SetCharacter(
                i < answer.Length ? answer[i] : MissingChar, i, false, false,
                isRight ? ColorConstants.CorrectColor : ColorConstants.WrongColor, hasUnderline: true);
        }
    }

    /// <summary>Sets one cell; the index just past the last cell adds one.</summary>
    public void SetCharacter(char character, int index, bool hasFrontCaret, bool hasBackCaret, Color color, bool hasUnderline)
    {
        // Callers must go up from 0 without gaps, because a greater index adds nothing and makes
        // SetElement throw.
        if (index == _instantiatedElements.Count)
            InstantiateNewElement();
        SetElement(index, CreateChar(character, hasFrontCaret, hasBackCaret, color, hasUnderline));
    }

    public VirtualKeyboardInputFieldCharViewModel CreateChar(char character, bool hasCaret, bool hasBackCaret, Color color, bool hasUnderline) =>
        new(character.ToString(), color, hasUnderline ? color : color.ChangeAlpha(0), hasCaret, hasBackCaret);

    /// <summary>
    /// The null character is only a filler, and the empty text replaces it before the model reaches
    /// a cell.
    /// </summary>
    public VirtualKeyboardInputFieldCharViewModel CreateEmptyChar(bool hasFronCaret, bool hasBackCaret, Color color, bool hasUnderline) =>
        CreateChar('\0', hasFronCaret, hasBackCaret, color, hasUnderline) with { Text = "" };

    public void InstantiateElementsIfNeeded(int nCharLimit)
    {
        while (_instantiatedElements.Count < nCharLimit)
            InstantiateNewElement();
    }

    public void InstantiateNewElement() => _instantiatedElements.Add(_cell.Copy<ModelContainer>(_container));

    public void HideAll(int from = 0)
    {
        foreach (var element in _instantiatedElements.Skip(from))
            element.Object.SetActive(false);
    }

    protected override void OnEnabled()
    {
        // The reset draws an empty text, so it is subscribed before FollowInput, which brings the
        // text that the keyboard holds.
        _disposable.Disposable = _inputData.MarkedPlaces.Subscribe(OnInputCharLimitChanged);
        FollowInput(isCorrecting: false);
    }

    /// <summary>
    /// Setting null disposes the held subscription but leaves the SerialDisposable usable, so
    /// OnEnabled can fill it again.
    /// </summary>
    protected override void OnDisabled() => _disposable.Disposable = _inputElementDisposable.Disposable = null;

    /// <summary>While correcting, the current input is skipped, so that the correction stays until the text changes.</summary>
    private void FollowInput(bool isCorrecting) => _inputElementDisposable.Disposable = _inputData.ValueProperty
        .CombineLatest(_inputData.CaretPosition, static (text, caret) => (Text: text, Caret: caret))
        .Skip(isCorrecting ? 1 : 0)
        .OncePerFrame()
        .Subscribe(input => OnInputValueChanged(input.Text, input.Caret));

    private void SetElement(int index, VirtualKeyboardInputFieldCharViewModel model)
    {
        // The model is set before the cell is shown, so that a reused cell does not appear with
        // its former character.
        _instantiatedElements[index].SetValue(model);
        _instantiatedElements[index].Object.SetActive(true);
    }
}

/*
 * Turns a step number into the parameters with which the cards of that step are dealt, and hands
 * out the values for score and combo. In normal play the number of cards grows up to a maximum,
 * and further rules switch on once the step reaches their thresholds. In zen mode the step is
 * ignored: the maximum of cards is dealt with all these rules on.
 */
using Minigames;

namespace VelmiraKanji;

/// <summary>The card game's difficulty for each step, and its scoring.</summary>
public sealed class GameConfig : DataAsset
{
    [Authored] private int _initElements = 6;
    [Authored] private int _maxElements = 12;
    [Authored] private float _elementsIncrementPerStep = 1;
    [Authored] private int _intrudersAllowedStep = 5;
    [Authored] private int _removeIntruderClueStep = 10;
    [Authored] private int _intrudersNotNecessaryWordsStep = 12;
    [Authored] private float _intrudersMaxPrc = 0.25f;
    [Authored] private int _allowMoreThanTwoWordsCombination = 5;
    [Authored] private int _complexAlgoStep = 10;
    [Authored] private float _baseSuccessScore = 10;
    [Authored] private float _intruderFirstBonus = 10;
    [Authored] private float _baseSuccessStepBonus = 0.5f;
    [Authored] private float _secondsForComboDecrement = 2;
    [Authored] private int _consecutiveAnswerForComboIncrease;
    [Authored] private ZenModeReactiveVariable _zenMode = null!;

    public float BaseSuccessScore => _baseSuccessScore;

    public float IntruderFirstBonusScore => _intruderFirstBonus;

    public float BaseSuccessStepBonus => _baseSuccessStepBonus;

    public float SecondsForComboDecrement => _secondsForComboDecrement;

    public int ConsecutiveAnswersForComboIncrease => _consecutiveAnswerForComboIncrease;

    public NotesGenerationParameters GetStepParameters(int step)
    {
        if (_zenMode.Value)
            return NotesGenerationParameters.EndGameParamaters(_maxElements, GetIntruders(_maxElements));

        // Step 1 gets the initial number. The growth is cut to a whole number before it is added:
        // with the defaults, step 4 gives 6 + 3 = 9 cards, and from step 7 on it stays at 12.
        var elements = Math.Min(_maxElements, _initElements + (int)(_elementsIncrementPerStep * (step - 1)));
        return new(
            elements,
            step >= _intrudersAllowedStep ? GetIntruders(elements) : 0,
            AllowMoreThanTwoMatchesPerWord: step >= _allowMoreThanTwoWordsCombination,
            UseComplexAlgo: step >= _complexAlgoStep,
            IntrudersNotNecessaryWords: step >= _intrudersNotNecessaryWordsStep);
    }

    /// <summary>
    /// With the default threshold, step 9 is the last one with the clue.
    /// </summary>
    public bool CanDisplayIntruderClue(int step) => !_zenMode.Value && step < _removeIntruderClueStep;

    /// <summary>
    /// Rounds down: at a share of 0.25, 12 cards give 3 and 9 cards give 2.
    /// </summary>
    public int GetIntruders(int maxElements) => (int)(_intrudersMaxPrc * maxElements);
}

/// <param name="UseComplexAlgo">The words are chosen to be alike.</param>
/// <param name="IntrudersNotNecessaryWords">Intruders may be made-up readings.</param>
public sealed record NotesGenerationParameters(
    int MaxElements, int MaxIntruders, bool AllowMoreThanTwoMatchesPerWord, bool UseComplexAlgo, bool IntrudersNotNecessaryWords)
{
    public static NotesGenerationParameters EndGameParamaters(int maxElements, int maxIntruders) => new(maxElements, maxIntruders, true, true, true);
}

/*
 * The result views read the outcome from the BattleDataContainer above them as they are enabled,
 * so the test must be finished by then. Most go through the shared GetScore helper, where 0 stands
 * for no win, while the stars ask the test directly. The word list instead refills whenever the
 * popup's screen enters the stack.
 */
using Localization;
using TextTools;
using Tools;
using UIFlow;
using UITools;

// Views of the battle's result popup.

public sealed class BattleResultTextView : BasicText
{
    private const string WonKey = "Basic/WellDone", DefeatKey = "Battle/Defeat";

    /// <summary>
    /// Chosen anew each time the view is enabled, so a retried battle shows its own outcome.
    /// </summary>
    protected override void OnEnabled() =>
        SetText(new LocalizedString(this.GetAbove<BattleDataContainer>()!.HasWon ? WonKey : DefeatKey));
}

public sealed class BattleScoreValueView : BasicText
{
    protected override void OnEnabled() => SetText(this.GetScore().ToCultureString());
}

/// <summary>Shows the score and stars after a win, and the retry option after a loss.</summary>
public sealed class BattleScoreDisplayView : Component
{
    [Authored] private SceneObject _scoreTextContainer = null!;
    [Authored] private SceneObject _starContainer = null!;
    [Authored] private SceneObject _retryButtonContainer = null!;

    protected override void OnEnabled()
    {
        // BattleTest gives 0 for an unfinished or lost test, so the score and stars never appear
        // together with the retry button.
        var hasScore = this.GetScore() > 0;
        _scoreTextContainer.SetActive(hasScore);
        _starContainer.SetActive(hasScore);
        _retryButtonContainer.SetActive(!hasScore);
    }
}

/// <summary>Shows its content when the score equals the best score. A new best is saved before this is enabled.</summary>
public sealed class BattleBestScoreDisplayView : WidgetWithContent
{
    [Authored] private BattleSavedDataHolder _battleSavedData = null!;

    protected override void OnEnabled()
    {
        var score = this.GetScore();
        var best = _battleSavedData.GetBattleData(this.GetAbove<BattleDataContainer>()!.BattleData.Key);
        // As a new best is already saved, equality covers both a new record and a tie: with 800
        // stored, a score of 800 shows the content and 700 doesn't. A score of 0 never does, even
        // without saved data.
        Show(score > 0 && (best == null || best.BestScore == score));
    }
}

/// <summary>One of the three stars. Earned stars light up in sequence.</summary>
public sealed class BattleScoreStarView : Component
{
    /// <summary>
    /// The first delay comes before the first star; the second sets how far the particles trail
    /// behind each star.
    /// </summary>
    private const float InitAnimationDelaySec = 0.6f, ParticlesDelaySec = 0.2f;

    /// <summary>Which star it is, from 1.</summary>
    [Authored] private int _index = 1;
    [Authored] private Image _starFullImage = null!;
    [Authored] private Image _starBackgroundImage = null!;
    [Authored] private BattleStarIconData _battleIcons = null!;
    [Authored] private GameSound _starSound = null!;
    [Authored] private UIParticlesStarter _particleStarter = null!;

    private ScaleAnimator _scaleAnimator = null!;
    private AudioSource _source = null!;

    protected override void OnCreated()
    {
        // The animator is found even if its object starts inactive.
        _scaleAnimator = this.GetBelow<ScaleAnimator>(includeInactive: true)!;
        _source = this.Get<AudioSource>()!;
        (_source.Clip, _source.Volume) = (_starSound.Value, _starSound.Volume);
        _starBackgroundImage.Sprite = _battleIcons.GetStarSprite();
    }

    protected override void OnEnabled()
    {
        // Without a current test the left side is null, the comparison is false and the star stays
        // unlit.
        var isLit = this.GetAbove<BattleDataContainer>()!.CurrentTest?.GetStars() >= _index;
        _starFullImage.Sprite = _battleIcons.GetStarSprite();
        _starFullImage.Enabled = isLit;
        if (!isLit)
            return;

        // Each star waits for the show durations of those before it. If one lasts 0.5 seconds, the
        // third star starts at 0.5 × 2 + 0.6 = 1.6 seconds and its particles at 1.8.
        var delay = _scaleAnimator.ShowDuration * (_index - 1) + InitAnimationDelaySec;
        _scaleAnimator.Animate(delay: delay);
        // Tied to the enabled state, so closing the popup early cancels a sound that hasn't
        // started yet.
        After.Seconds(delay).Subscribe(_ => _source.Play()).AddToEnabled(this);
        _particleStarter.Play(delay + ParticlesDelaySec);
    }
}

/// <summary>Lists the words of the test each time the result opens.</summary>
public sealed class BattleResultPopupWordListInitializer : Component
{
    protected override void OnCreated()
    {
        var wordList = this.Get<WordListDataContainer>()!;
        var testData = this.GetAbove<TestDataContainer>()!;
        // Filled on opening rather than on creation, because the result exists only after a test.
        // Topics that aren't dictionary entries are left out, and a missing result gives an empty
        // list.
        this.Get<UIScreenDisplayer>()!.Screen.IsInStack
            .Where(static isInStack => isInStack)
            .Subscribe(_ => wordList.SetWordList([.. testData.TestResult.Value?.AnsweredTopics.OfType<DictionaryEntry>() ?? []]))
            .AddTo(this);
    }
}

file static class BattleScore
{
    /// <summary>
    /// A missing test counts as a score of 0, so the views need no null check of their own.
    /// </summary>
    public static int GetScore(this Component view) => view.GetAbove<BattleDataContainer>()!.CurrentTest?.GetScore() ?? 0;
}

/*
 * Shows a rest advice popup shortly after the loading screen is hidden. OnStarted waits a few
 * frames, checks the player's option, counts today's new words and lets ShouldShow decide whether
 * ShowPopup runs. Confirming the advice opens a second popup, and only confirming that one calls
 * Utils.NotifyExitGame.
 */
using ActionSequence;
using Popups;
using TextTools;
using Tools;
using UITools;

/// <summary>Advises a rest, once a day, to a player who has taken on as many new words as they review in a day.</summary>
public sealed class LearntTooMuchWarningDisplayer : Component
{
    /// <summary>Lets story sequences that play on arrival start first.</summary>
    private const int DelayFrames = 3;

    [Authored] private LearningWordsSaveDataHolder _learningWordSavedData = null!;
    [Authored] private PopupBlueprint _warningPopup = null!;
    [Authored] private PopupBlueprint _exitGamePopup = null!;
    [Authored] private Sprite? _senseiImage;
    [Authored] private GameText _warningDescription = new();
    [Authored] private GameText _quitTheGame = new();
    [Authored] private GameText _continueToPlay = new();
    [Authored] private GameText _exitGameDescription = new();
    [Authored] private GameText _yes = new();
    [Authored] private GameText _no = new();
    [Authored] private string _wordCountStyle = "";

    /// <summary>
    /// The limit is inclusive: with 20 reviews per day, 20 new words are enough and 19 are not. A
    /// running player sequence blocks the popup.
    /// </summary>
    public bool ShouldShow(int numberOfWordsLearntToday) =>
        numberOfWordsLearntToday >= GameOptions.Instance.NumberOfReviewPerDay.Value
        && !ActionSequenceEvents.Instance.IsActionSequenceRelatedToPlayerRunning
        && _learningWordSavedData.CanShowRestAdvicePopup();

    /// <summary>
    /// The warning does not close when confirmed, so it is still there if the player then declines
    /// to quit.
    /// </summary>
    public void ShowPopup(int numberOfWordsLearntToday)
    {
        // Marked when shown, not when answered, so the advice counts as given whatever the player
        // chooses.
        _learningWordSavedData.MarkAdvicePopupAsShown();
        PopupManager.Instance.Create(_warningPopup)
            .SetImage(_senseiImage)
            .SetDescription(_warningDescription.ToString().Replace("#VALUE", $"{numberOfWordsLearntToday}".WithStyle(_wordCountStyle)))
            .SetCancelButtonText(_continueToPlay)
            .SetConfirmationButtonText(_quitTheGame)
            .SetClosePopupOnConfirmation(false)
            .SetClosePopupOnBackground(false)
            .SetConfirmAction(ShowExitGameConfirmationPopup)
            .SetIsRisky()
            .Show();
    }

    public void ShowExitGameConfirmationPopup() => PopupManager.Instance.Create(_exitGamePopup)
        .SetDescription(_exitGameDescription)
        .SetCancelButtonText(_no)
        .SetConfirmationButtonText(_yes)
        .SetConfirmAction(Utils.NotifyExitGame)
        .SetIsRisky()
        .Show();

    /// <summary>
    /// The option and the count are read after the delay, so both are current, and the number
    /// tested by ShouldShow is the one ShowPopup displays.
    /// </summary>
    protected override void OnStarted() => LoadingScreen.WhenHidden()
        .SelectMany(static _ => After.Frames(DelayFrames))
        .Where(static _ => GameOptions.Instance.DisplayLearntTooMuchWarning.Value)
        .Select(_ => _learningWordSavedData.GetNewWordsLearntTodayCount())
        .Where(ShouldShow)
        .Subscribe(ShowPopup)
        .AddTo(this);
}

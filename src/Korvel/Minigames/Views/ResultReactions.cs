/*
 * Shows a short word after some answers and recycles its object. The generator hears success or
 * fail, asks the data whether to react, takes an object from the pool and fills the container on
 * it. The text view follows the container's values, and the displayer fades the object out. When
 * the fade ends, the displayer calls the container, which passes the object to the generator for
 * release to the pool.
 */
using TextTools;
using Tools;

namespace Minigames;

// Short words that appear now and then after a right or a wrong answer.

public sealed class ResultReactionData : DataAsset
{
    [Authored] private GameTextArrayDataHolder _positiveReactions = null!;
    [Authored] private GameTextArrayDataHolder _negativeReactions = null!;
    [Authored] private float _positiveApparitionRate = 0.1f;
    [Authored] private float _negativeApparitionRate = 0.1f;
    [Authored] private float _displayDurationSec = 1.5f;
    [Authored] private Color _positiveColor;
    [Authored] private Color _negativeColor;

    public float DisplayDurationSec => _displayDurationSec;

    /// <summary>
    /// Makes a new draw on each call, with separate rates for right and wrong answers.
    /// </summary>
    public bool ShouldDisplayReaction(bool isPositive) => Chance.Happens(isPositive ? _positiveApparitionRate : _negativeApparitionRate);

    /// <summary>
    /// Both lists need at least one entry, since the pick is taken to be non-null.
    /// </summary>
    public string PickRandomReaction(bool isPositive) => (isPositive ? _positiveReactions : _negativeReactions).Value.PickOneRandomElement()!;

    public Color GetColor(bool isPositive) => isPositive ? _positiveColor : _negativeColor;
}

/// <summary>Takes a reaction from the pool of its object and puts it at one of the children of the position container.</summary>
public sealed class ResultReactionGenerator : MinigameComponent
{
    [Authored] private ResultReactionData _data = null!;
    [Authored] private SceneObject _positionContainer = null!;

    private PrefabBasedPoolHandler _poolHandler = null!;

    public void DestroyReaction(SceneObject reaction) => _poolHandler.Release(reaction);

    protected override void OnStarted()
    {
        // The pool must be known before the events are subscribed, because React takes from it.
        _poolHandler = this.Get<PrefabBasedPoolHandler>()!;
        _events.OnSuccess.Subscribe(_ => React(isCorrect: true)).AddTo(this);
        _events.OnFail.Subscribe(_ => React(isCorrect: false)).AddTo(this);
    }

    private void React(bool isCorrect)
    {
        // The draw comes before the pool is touched, so an answer without a reaction takes no
        // object.
        if (!_data.ShouldDisplayReaction(isCorrect))
            return;

        var reaction = _poolHandler.Get();
        reaction.Transform.Position = _positionContainer.Children.PickOneRandomElement()!.Transform.Position;
        var container = reaction.GetBelow<ResultReactionDataContainer>()!;
        // A reused object still holds the word and flag of its last use, so both are set again
        // each time it is taken.
        container.SetText(_data.PickRandomReaction(isCorrect));
        container.SetIsCorrect(isCorrect);
        // Tells the container which generator, and so which pool, the object goes back to.
        container.SetGenerator(this);
    }
}

public sealed class ResultReactionDataContainer : Component
{
    /// <summary>
    /// Colour and display time are read from this reference, but chance and words from the
    /// generator's own. If the two point to different assets, the settings are mixed.
    /// </summary>
    [Authored] private ResultReactionData _data = null!;

    private readonly ReactiveValue<string> _text = new("");
    private readonly ReactiveValue<bool> _isCorrect = new();
    /// <summary>
    /// Null until SetGenerator is called, and DestroyReaction does nothing while it is.
    /// </summary>
    private ResultReactionGenerator? _generator;

    public ResultReactionData Data => _data;

    public ReadOnlyReactiveValue<string> Text => _text;

    public ReadOnlyReactiveValue<bool> IsCorrect => _isCorrect;

    public void SetText(string text) => _text.Value = text;

    public void SetIsCorrect(bool isCorrect) => _isCorrect.Value = isCorrect;

    public void SetGenerator(ResultReactionGenerator generator) => _generator = generator;

    public void DestroyReaction(SceneObject reaction) => _generator?.DestroyReaction(reaction);
}

/// <summary>Fades the reaction out and gives it back to the pool.</summary>
public sealed class ResultReactionDisplayer : Component
{
    [Authored] private CanvasGroup _canvasGroup = null!;

    protected override void OnEnabled()
    {
        var container = this.Get<ResultReactionDataContainer>()!;
        // The previous fade ended at 0, so a reused object would stay invisible without this.
        _canvasGroup.Alpha = 1;
        // The release is the last step of the sequence, so the object stays out of the pool for
        // the whole fade, 1.5 seconds by default.
        new Sequence()
            .Append(_canvasGroup.FadeTo(0, container.Data.DisplayDurationSec).Ease(Easing.InOutCubic))
            .Call(() => container.DestroyReaction(Object))
            .AddToEnabled(this);
    }
}

public sealed class ResultReactionTextView : BasicText
{
    protected override void OnEnabled()
    {
        var container = this.GetAbove<ResultReactionDataContainer>()!;
        container.Text.Subscribe(SetText).AddToEnabled(this);
        // Only the flag is stored in the container; the colour is looked up in its data when the
        // flag arrives.
        container.IsCorrect.Subscribe(isCorrect => SetColor(container.Data.GetColor(isCorrect))).AddToEnabled(this);
    }
}

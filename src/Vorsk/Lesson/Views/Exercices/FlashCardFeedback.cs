/*
 * Turns the outcome of matching words with cards into sounds, speech and a shake. Three of the
 * components listen to OnAssociationDone of the association handler and choose their reaction by
 * IsCorrect; the other two play a word's audio when its word is selected or its card's button is
 * clicked. They share no state of their own, but those that get the same audio source can cut each
 * other off, since each clip is started with stopCurrent.
 */
using Audio;
using Tools;
using UITools;

// Sound and animation feedback of the flash-card exercise.

public sealed class AssociationExerciceSoundHandler : Component
{
    [Authored] private AudioClip? _correctSound;
    [Authored] private AudioClip? _wrongSound;

    /// <summary>
    /// The subscription is made once and tied to the component's lifetime, not to its being
    /// enabled.
    /// </summary>
    protected override void OnCreated()
    {
        var source = this.Get<AudioSource>()!;
        this.GetAbove<AssociationExerciceAssociationHandler>()!.OnAssociationDone
            .Subscribe(response => source.PlayIfPossible(response.IsCorrect ? _correctSound : _wrongSound, 1, stopCurrent: true))
            .AddTo(this);
    }
}

/// <summary>Plays the word that was just matched correctly, unless it is still being said since the player chose it.</summary>
public sealed class AssociationExerciceCorrectAnswerAudioFeedback : Component
{
    [Authored] private AssociationExerciceAssociationHandler _associationHandler = null!;

    protected override void OnCreated()
    {
        var source = this.GetAbove<AudioSource>()!;
        // The filter asks the source, at the moment of the match, whether it is already playing
        // this word's clip. It can only notice speech that was started on this same source, so
        // moving the word's audio to another one would make the word be heard twice.
        _associationHandler.OnAssociationDone
            .Where(response => response.IsCorrect && !source.IsPlayingClip(response.WordElement.Word?.Audio))
            .Subscribe(response => source.PlayIfPossible(response.WordElement.Word?.Audio, 1, stopCurrent: true))
            .AddTo(this);
    }
}

/// <summary>Says the word on its object when the player chooses it.</summary>
public sealed class AssociationExerciceWordElementAudioFeedback : Component
{
    private AudioSource _source = null!;
    private AssociationExerciceWordElementDataContainer _data = null!;

    protected override void OnCreated()
    {
        _source = this.GetAbove<VoiceAudioSourceHandler>()!.GetAudioSource();
        _data = this.Get<AssociationExerciceWordElementDataContainer>()!;
    }

    /// <summary>
    /// Only a change to selected speaks; deselecting is filtered out. The word is read from the
    /// container at that moment, so a slot that has been given a new word says the new one.
    /// </summary>
    protected override void OnEnabled() => this.Get<ReactiveSelectableButton>()!.IsSelected
        .Where(static isSelected => isSelected)
        .Subscribe(_ => _source.PlayIfPossible(_data.Word.Value?.Audio, 1, stopCurrent: true))
        .AddToEnabled(this);
}

/// <summary>Says the word that belongs on the card.</summary>
public sealed class AssociationExerciceFlashCardAudioButton : BasicButton
{
    private AudioSource _source = null!;
    private AssociationExerciceFlashCardElementDataContainer _data = null!;

    /// <summary>
    /// The card is looked up at each click, so the button follows its slot from exercise to
    /// exercise. An empty slot passes a null clip.
    /// </summary>
    public override void ClickAction() => _source.PlayIfPossible(_data.FlashCard.Value?.Entry.Audio, 1, stopCurrent: true);

    protected override void OnCreated()
    {
        _source = this.GetAbove<AudioSource>()!;
        _data = this.GetAbove<AssociationExerciceFlashCardElementDataContainer>()!;
    }
}

public sealed class AssociationExerciceScreenShakingFeedbackAfterWrongAnswer : Component
{
    protected override void OnCreated()
    {
        var animator = this.Get<ShakingAnimator>()!;
        // The handler lies below this object and may still be inactive when this runs, hence
        // includeInactive; without it the lookup could miss the handler.
        this.GetBelow<AssociationExerciceAssociationHandler>(includeInactive: true)!.OnAssociationDone
            .Where(static response => !response.IsCorrect)
            .Subscribe(_ => animator.Animate())
            .AddTo(this);
    }
}

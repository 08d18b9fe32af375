using Tutorial;

/// <summary>Empties the search field of the book for the tutorial that has the player write there.</summary>
public sealed class BookInputFieldTutorialReseter : Component
{
    [Authored] private TutorialData _bookTutorial = null!;

    protected override void OnEnabled()
    {
        if (TutorialManager.Instance?.CurrentTutorial.Value == _bookTutorial)
            this.Get<TextField>()!.Text = "";
    }
}

using Dialogue;
using RPG2D;
using Tools;

namespace Tests.LanguageTests;

/// <summary>In Takamatsu, cars and cats say what they are called.</summary>
public sealed class ThingsWithWords : GameTest
{
    private const string Car = "K00036", Clock = "K00564";

    private static WordsSavedDataHolder Words => Assets.Load<WordsSavedDataHolder>("Saves/Words");

    private static List<VocabularyInteractable> Find(string word) => Scenes.FindAll<VocabularyInteractable>().FindAll(thing => thing.GetText().Key == word);

    [Fact]
    public void A_thing_answers_as_soon_as_its_word_is_known()
    {
        Words.UnlockWord(Car, save: false);
        Scenes.OpenOnTopNow("Scenes/takamatsu_square");
        Frames(2);
        Assert.NotEmpty(Find(Car));
        Assert.All(Find(Car), thing => Assert.True(thing.Get<Collider>()!.Enabled));
        var clock = Find(Clock)[0];
        Assert.False(clock.Get<Collider>()!.Enabled);

        var interactor = Scenes.Find<Interactor>()!;
        interactor.Transform.Position = clock.Transform.Position + new Vector2(0, -1);
        Frames(3);
        Assert.False(interactor.IsPartOfTargetCandidate(clock));
        Words.UnlockWord(Clock, save: false);
        Frames(3);
        Assert.True(interactor.IsPartOfTargetCandidate(clock));

        interactor.Interact(clock);
        Frames();
        Assert.Contains("時計", Scenes.Find<GameTextDataContainer>()!.Value!.ToString());
        Assert.True(DialogueManager.Instance.IsDialogueRunning);
    }
}

/*
 * Plays a minigame from its start button until the player has left it. PlayMinigame tells the two
 * games apart by whether the scene holds a NextStepValidator, and repeats MoveCard or TypeKana
 * until the secret of that game is saved. Then it leaves through the pause menu.
 */
using Minigames;
using SceneTools;
using Tests.MinigameTests;

namespace Tests.JourneyTests;

/// <summary>How the newcomer plays a minigame: well, until its secret is found, and then it ends the game from the pause menu.</summary>
public abstract partial class Newcomer
{
    private const int MostMoves = 3000;

    private bool PlayMinigame()
    {
        // While a scene is loading, no widget is looked up.
        if (SceneLoader.Instance.IsBusy)
            return Watch(0.25);

        var isCards = Scenes.Find<VelmiraKanji.NextStepValidator>() != null;
        Turn(() => Press((Button)Widget("Start")));
        // Moves are counted across all rounds and not reset after a game over. If the secret is
        // already known, no move is made.
        for (var moves = 0; IsAchieved("secret", isCards ? "velmiraLove" : "realNinja") == false; moves++)
        {
            Assert.True(moves < MostMoves, "The secret of the minigame can't be found.");
            if (Assets.Load<MinigameEvents>("Minigames/Events").CurrentState == GameState.GameOver)
            {
                Seconds(1);
                Press((Button)Widget("Again"));
            }
            else if (isCards)
                MoveCard();
            else
                TypeKana();
        }

        Turn(() => PressOr("Pause", Key.Tab));
        Turn(() => Press((Button)Widget("Finish")));
        Seconds(1);
        return Turn(() => Press((Button)Widget("Leave")));
    }

    private void PressOr(string button, Key key)
    {
        if (_device == "mouse")
            Press((Button)Widget(button));
        else
            Tap(_device == "keyboard" ? Input.Keyboard[key] : Input.Gamepad!.Start);
    }

    private void TypeKana()
    {
        var romaji = ZephrinField.NextAnswer;
        if (_device == "keyboard")
            Type(romaji);
        else
            foreach (var letter in romaji)
                Press((Button)Widget(letter.ToString()));
        Seconds(0.3);
    }

    private void MoveCard()
    {
        Seconds(1.2);
        // A Suki card goes to Velmira before any other right move is considered.
        var (card, target) = CardTable.Cards.Find(static card => CardTable.NoteOf(card).Key == CardTable.Suki) is { } suki
            ? (suki, (Button)Widget("Velmira"))
            : CardTable.FindRightMove();
        if (_device == "mouse")
            Drag(card.Transform.Position, target.Transform.Position);
        else
        {
            Press(card);
            Press(target);
        }
    }
}

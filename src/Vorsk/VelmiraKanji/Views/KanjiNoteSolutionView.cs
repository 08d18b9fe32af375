using Minigames;
using Tools;

namespace VelmiraKanji.Views;

/// <summary>When the game is over, gives the cards of each word the same number, and marks the intruders.</summary>
public sealed class KanjiNoteSolutionView : MinigameComponent
{
    [Authored] private SceneObject _word = null!;
    [Authored] private Label _number = null!;
    [Authored] private SceneObject _intruder = null!;

    protected override void OnStateChanged(GameState state)
    {
        var note = state == GameState.GameOver ? this.GetModel<IKanjiNote>() : null;
        var number = note == null ? 0 : GetNumber(note);
        _word.SetActive(number > 0);
        _number.Text = $"{number}";
        _intruder.SetActive(note?.IsIntruder() == true);
    }

    /// <summary>The place of the note's word among the words on the table, from 1; 0 for any other note.</summary>
    private int GetNumber(IKanjiNote note) => 1 + (this.GetAbove<KanjiNotesDataContainer>()!.Value ?? [])
        .Where(static dealt => !dealt.IsIntruder())
        .Select(static dealt => dealt.Key)
        .Distinct()
        .ToList()
        .IndexOf(note.Key);
}

/// <summary>The exercises of one run of a lesson, in order.</summary>
public sealed class ExerciceSequence(Exercice[]? exercices)
{
    public Exercice[] Exercices { get; } = exercices ?? [];

    public int Count => Exercices.Length;

    public Exercice? PickFirstNotFinished() => Array.Find(Exercices, static exercice => !exercice.IsFinished());

    /// <summary>True also when there are none.</summary>
    public bool IsFinished() => Array.TrueForAll(Exercices, static exercice => exercice.IsFinished());

    public int GetFinishedCount() => Exercices.Count(static exercice => exercice.IsFinished());

    /// <summary>Marks the first exercises as finished without notifying subscribers, to resume an earlier run.</summary>
    public void FinishNFirst(int n)
    {
        foreach (var exercice in Exercices.Take(n))
            exercice.Finish(notify: false);
    }
}

/// <summary>Teaches forms of words. The player practises them on words that are known already.</summary>
public sealed class ConjugationLessonData : SingleTopicLessonData, IPrefectureAndGroup
{
    [Authored] private ConjugationLessonExerciceData[] _exercices = [];
    /// <summary>The forms that the player knows after it.</summary>
    [Authored] private UnlockableConjugationForm[] _forms = [];
    /// <summary>Words that are always asked, discovered or not.</summary>
    [Authored] private string[] _entryKeysToForceInExercice = [];
    [Authored] private string[] _entryKeysToExcludeFromExercices = [];
    [Authored] private int _prefecture;
    [Authored] private int _group;

    public ConjugationLessonExerciceData[] Exercices => _exercices;

    public UnlockableConjugationForm[] Forms => _forms;

    public string[] EntryKeysToForceInExercices => _entryKeysToForceInExercice;

    public string[] EntryKeysToExcludeInExercices => _entryKeysToExcludeFromExercices;

    public int Prefecture => _prefecture;

    public int Group => _group;
}

/// <summary>Shows words in one form and asks for another one.</summary>
/// <param name="NExercices">The number of random words, in addition to the forced ones.</param>
public sealed record ConjugationLessonExerciceData(
    UnlockableConjugationForm OriginForm, UnlockableConjugationForm DestinationForm, int NExercices = 2);

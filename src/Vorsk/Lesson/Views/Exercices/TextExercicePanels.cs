using Tools;

/// <summary>Shows the word whose reading has to be written.</summary>
public sealed class WriteReadingExercicePanelView : LessonExercicePanelView<WriteEntryReadingExercice>
{
    [Authored] private DictionaryEntryDataContainer _entryData = null!;

    protected override void Init(WriteEntryReadingExercice exercice) => _entryData.SetValue(exercice.Entry, forceNotify: true);
}

/// <summary>Shows the word whose other form has to be written.</summary>
public sealed class WriteConjugationExercicePanelView : LessonExercicePanelView<WriteConjugationFormExercice>
{
    [Authored] private Label _originFormText = null!;
    [Authored] private VirtualKanaKeyboardKeysInitialiser _keyboardInit = null!;

    protected override void Init(WriteConjugationFormExercice exercice)
    {
        _originFormText.Text = exercice.ConjugatedEntryQuestion.ToDisplayString(GameOptions.Instance.Furigana.Value);
        _keyboardInit.Init(exercice.Expected.CorrectAnswers);
    }
}

/// <summary>Hides the text of a kana-only word, which is played as audio instead.</summary>
public sealed class WriteReadingExerciceWordTextEnabler : Component
{
    [Authored] private SceneObject _text = null!;
    [Authored] private SceneObject _audioButton = null!;

    protected override void OnEnabled() => this.ListenAbove<DictionaryEntry>().WhereNotNull().Subscribe(entry =>
    {
        _text.SetActive(!entry.Word.IsReadingSameAsWord);
        _audioButton.SetActive(entry.Word.IsReadingSameAsWord);
    }).AddToEnabled(this);
}

/// <summary>The title of the chart: the selected word, or a plain text while there is none.</summary>
public sealed class WordStatsTitleView : Component
{
    [Authored] private DictionaryEntryDataContainer _wordTitle = null!;
    [Authored] private SceneObject _titleText = null!;

    protected override void OnEnabled() => this.GetAbove<WordListDataContainer>()!.SelectedWord.Subscribe(Show).AddToEnabled(this);

    private void Show(DictionaryEntry? word)
    {
        if (word != null)
            _wordTitle.SetValue(word);
        _wordTitle.Object.SetActive(word != null);
        _titleText.SetActive(word == null);
    }
}

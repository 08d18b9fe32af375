/// <summary>Holds the filter of the word list on its object.</summary>
public sealed class DictionaryEntryFilterDataContainer : FilterDataContainer<DictionaryEntryFilter>
{
    [Authored] private LearningWordsSaveDataHolder _wordsDueDate = null!;
    [Authored] private bool _initOnAwake = true;

    protected override void OnCreated()
    {
        if (_initOnAwake)
            SetValue(new DictionaryEntryFilter(_wordsDueDate));
    }
}

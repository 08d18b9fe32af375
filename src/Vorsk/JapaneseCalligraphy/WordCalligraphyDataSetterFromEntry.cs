using Japanese;
using JapaneseCalligraphy;
using MVVM;

/// <summary>Gives the container on its object the characters of the word above, from the first, whenever it appears.</summary>
public sealed class WordCalligraphyDataSetterFromEntry : Component
{
    protected override void OnEnabled()
    {
        var data = this.Get<WordCalligraphyDataContainer>()!;
        this.ListenAbove<DictionaryEntry>().Subscribe(entry => data.SetCharacters(entry?.Word.Word.GetJapaneseCharacters(), 0)).AddToEnabled(this);
    }
}

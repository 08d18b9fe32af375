using Japanese;
using JapaneseCalligraphy;
using Tools;

/// <summary>When enabled, fills the container on its object with the characters of the parent's word and selects the first.</summary>
public sealed class WordCalligraphyDataSetterFromEntry : Component
{
    protected override void OnEnabled()
    {
        var data = this.Get<WordCalligraphyDataContainer>()!;
        this.ListenAbove<DictionaryEntry>().Subscribe(entry => data.SetCharacters(entry?.Word.Word.GetJapaneseCharacters(), 0)).AddToEnabled(this);
    }
}
